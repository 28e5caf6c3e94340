import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { FormEmailField } from '@/ui/FormEmailField';
import { FormErrorText } from '@/ui/FormErrorText';
import { FormTextField } from '@/ui/FormTextField';
import { GradientButton } from '@/ui/GradientButton';
import { InsuranceForm, type InsuranceEntry } from '@/ui/InsuranceForm';
import { PasswordField } from '@/ui/PasswordField';
import { PatientAvatar } from '@/ui/PatientAvatar';
import { PhoneNumberInput } from '@/ui/PhoneNumberInput';
import { PostalCodeInput } from '@/ui/PostalCodeInput';
import { TextInputField } from '@/ui/TextInputField';
import { ThemedText } from '@/ui/ThemedText';
import { Page } from './Page';
import { Sample } from './Sample';

const photo = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 86 54"><rect width="86" height="54" fill="#83bce2"/></svg>',
)}`;

export function Fields() {
  const [isShown, setIsShown] = useState(false);
  const [phone, setPhone] = useState('');
  const [postalCode, setPostalCode] = useState('1000001');
  const [insurance, setInsurance] = useState<InsuranceEntry>({ hicr_pic: photo });
  const { control, handleSubmit } = useForm({ defaultValues: { name: '', email: '', password: '' } });
  return (
    <Page>
      <Sample name="FormTextField, FormEmailField, PasswordField: what is missing stands under each">
        <FormTextField
          control={control}
          name="name"
          label="お名前"
          showRedRequirement
          rules={{ required: 'お名前を入力してください' }}
        />
        <FormEmailField control={control} name="email" />
        <PasswordField control={control} name="password" />
        <GradientButton onPress={handleSubmit(() => {})}>登録する</GradientButton>
      </Sample>
      <Sample name="TextInputField">
        <TextInputField label="姓" showRedRequirement placeholder="山田" />
        <TextInputField label="メールアドレス" defaultValue="hanako@example" />
        <FormErrorText>メールアドレスの形式が正しくありません</FormErrorText>
        <TextInputField label="変更できない項目" defaultValue="山田 花子" editable={false} />
        <TextInputField label="症状" multiline style={{ height: 100 }} placeholder="自由にご記入ください" />
      </Sample>
      <Sample name="TextInputField: password">
        <TextInputField
          label="パスワード"
          secureTextEntry
          defaultValue="Password1"
          isShowPassword={isShown}
          onClickIsShowPassword={() => setIsShown(!isShown)}
        />
        <TextInputField label="パスワード（確認）" secureTextEntry defaultValue="Password1" />
      </Sample>
      <Sample name="PhoneNumberInput">
        <PhoneNumberInput onChangeText={setPhone} showRedRequirement />
        <ThemedText>{phone}</ThemedText>
      </Sample>
      <Sample name="PostalCodeInput">
        <PostalCodeInput value={postalCode} onChangeText={setPostalCode} onLookUp={() => {}} />
      </Sample>
      <Sample name="PatientAvatar">
        <PatientAvatar size={80} icon="user" onPress={() => {}} />
        <PatientAvatar size={80} icon={{ uri: photo }} onPress={() => {}} />
      </Sample>
      <Sample name="PhotoTile, InsuranceForm">
        <InsuranceForm
          entry={insurance}
          onChange={(change) => setInsurance((before) => ({ ...before, ...change }))}
        />
      </Sample>
    </Page>
  );
}
