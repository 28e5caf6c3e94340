import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';
import { findAddress } from '@/app/findAddress';
import { withoutBlanks } from '@/app/helpers/withoutBlanks';
import { goBack, type ScreenProps } from '@/app/navigation';
import { useCheckPCR } from '@/app/stores/checkPCR';
import { useSelectors } from '@/app/stores/selectors';
import { useLatestLoad } from '@/app/useLatestLoad';
import { useIsChanged, useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { BottomButtonBar } from '@/ui/BottomButtonBar';
import { FieldLabel } from '@/ui/FieldLabel';
import { FormField } from '@/ui/FormField';
import { FormTextField } from '@/ui/FormTextField';
import { isWholeNumber, nationalNumber, PhoneNumberInput } from '@/ui/PhoneNumberInput';
import { PhotoTile } from '@/ui/PhotoTile';
import { PostalCodeInput } from '@/ui/PostalCodeInput';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { SelectorField } from '@/ui/SelectorField';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { usePhotoSheet } from '@/ui/usePhotoSheet';
import { needsGuardian } from '../needsGuardian';
import { TestPatient } from '../TestPatient';
import { detailsOf, isComplete, type Details } from './detailParts';
import { titles } from './texts';
import { useSaveDetails } from './useSaveDetails';

/** What the test provider must know of a member. */
export function RegisterPCR({ route }: ScreenProps<'PCRCheck/RegisterPCR'>) {
  const title = useScreenTexts(titles);
  const { genders } = useSelectors().state;
  const { selectedPatientInfo } = useCheckPCR().state;
  const [held] = useState(() => detailsOf(selectedPatientInfo));
  const { control, handleSubmit, setValue, getValues } = useForm({
    defaultValues: held,
    reValidateMode: 'onSubmit',
  });
  const { choosePhoto, photoSheet } = usePhotoSheet(
    (place: 'insuranceCard' | 'subsidyCertificate', uri) => setValue(place, uri),
    'for_pcr',
  );
  const { isBusy, isUnknown, save } = useSaveDetails();

  const typed = useWatch({ control }) as Details;
  const load = useLatestLoad(`${typed.postCode} ${typed.state}`);
  // The pickers answer into the parameters of the route.
  const { gender = genders.filter(({ value }) => value === held.gender), birthday = held.birthday } =
    route.params ?? {};
  const details: Details = { ...typed, gender: gender.at(0)?.value ?? '', birthday };
  const canSave = isComplete(details);
  useUnsavedQuestion(useIsChanged(details, isUnknown), isBusy);

  const lookUp = () => {
    const postCode = getValues('postCode');
    if (postCode.length !== 7) return;
    load(async (whileWanted) => {
      const state = await whileWanted(findAddress(postCode));
      if (state) setValue('state', state);
    });
  };
  const name = (field: 'lastName' | 'firstName', label: TextKey, placeholder: TextKey) => (
    <FormTextField
      control={control}
      name={field}
      label={IMLocalized(label)}
      placeholder={IMLocalized(placeholder)}
      showRedRequirement
      maxLength={20}
      rules={{ maxLength: { value: 20, message: IMLocalized('txt_nameValidation') } }}
    />
  );
  const photo = (place: 'insuranceCard' | 'subsidyCertificate', label: TextKey) => (
    <PhotoTile
      label={IMLocalized(label)}
      picture={details[place]}
      onAdd={() => choosePhoto(place)}
      onRemove={() => setValue(place, '')}
      style={styles.tile}
    />
  );
  return (
    <Screen
      isBusy={isBusy}
      inlineHeader
      header={
        <TitleHeader right={{ icon: 'multiply', label: IMLocalized('txt_close'), onPress: goBack }}>
          {title}
        </TitleHeader>
      }
    >
      <ScrollContainer bottomButton="m">
        <View style={styles.form}>
          <TestPatient />
          <ThemedText size="m1" color="gray2">
            {IMLocalized('txt_pcr_desc_register')}
          </ThemedText>
          <ThemedText size="s3" color="gray2" style={styles.note}>
            <ThemedText size="s3" color="red">
              *{' '}
            </ThemedText>
            {IMLocalized('txt_pcr_requirement_register')}
          </ThemedText>
          {name('lastName', 'txt_pcr_surname_register', 'txt_sur_name')}
          {name('firstName', 'txt_pcr_name_register', 'txt_namePlaceholder')}
          <SelectorField
            label={IMLocalized('txt_pcr_gender_register')}
            showRedRequirement
            mode="single"
            paramKey="gender"
            items={genders}
            value={gender}
          />
          <SelectorField
            label={IMLocalized('txt_pcr_birthday_register')}
            showRedRequirement
            mode="date"
            paramKey="birthday"
            maximumDate={new Date()}
            value={birthday}
          />
          {needsGuardian(birthday) && (
            <FormTextField
              control={control}
              name="parentName"
              label={IMLocalized('txt_pcr_parent_name_register')}
              showRedRequirement
            />
          )}
          <FieldLabel showRedRequirement>{IMLocalized('txt_pcr_post_code_register')}</FieldLabel>
          <FormField
            control={control}
            name="postCode"
            rules={{ minLength: { value: 7, message: IMLocalized('txt_pcr_post_code_validation') } }}
          >
            {({ value, onChange }) => (
              <PostalCodeInput value={value} onChangeText={onChange} onLookUp={lookUp} />
            )}
          </FormField>
          <FormTextField
            control={control}
            name="state"
            label={IMLocalized('txt_pcr_state_register')}
            showRedRequirement
            clean={withoutBlanks}
          />
          <FormTextField
            control={control}
            name="address"
            label={IMLocalized('txt_pcr_address_register')}
            showRedRequirement
          />
          <FormField
            control={control}
            name="phone"
            rules={{
              validate: ({ code = '81', national }) =>
                isWholeNumber(`+${code}${nationalNumber(national, code)}`) ||
                IMLocalized('txt_pcr_phone_number_validation'),
            }}
          >
            {({ value: { code = '81', national }, onChange }) => (
              <PhoneNumberInput
                label={IMLocalized('txt_pcr_phone_register')}
                showRedRequirement
                defaultCode={code}
                defaultValue={national}
                onChangeText={() => {}}
                onChangeOnlyNumberText={(typed) => onChange({ code, national: typed })}
                onChangeCountryCode={(picked, typed) => onChange({ code: picked, national: typed })}
              />
            )}
          </FormField>
          <FieldLabel>{IMLocalized('txt_pcr_health_insurance_register')}</FieldLabel>
          <View style={styles.photo}>
            {photo('insuranceCard', 'txt_pcr_health_insurance_register')}
            <ThemedText size="s3" color="gray3" style={styles.hint}>
              {IMLocalized('txt_pcr_health_insurance_desc_register')}
            </ThemedText>
          </View>
          <FieldLabel>{IMLocalized('txt_pcr_confirm_pay_fee_children_register')}</FieldLabel>
          <View style={styles.photo}>
            {photo('subsidyCertificate', 'txt_pcr_confirm_pay_fee_children_register')}
          </View>
          <FormTextField
            control={control}
            name="passPost"
            label={IMLocalized('txt_pcr_pass_post_register')}
            autoCapitalize="characters"
            clean={withoutBlanks}
          />
        </View>
      </ScrollContainer>
      <BottomButtonBar
        animationEnabled={false}
        color={canSave ? 'red' : 'disabled'}
        disable={!canSave}
        isLoading={isBusy}
        onPress={() => {
          Keyboard.dismiss();
          void handleSubmit(() => save(details, held))();
        }}
      >
        {IMLocalized('txt_pcr_save_content')}
      </BottomButtonBar>
      {photoSheet}
    </Screen>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: 8 },
  note: { marginTop: 8, marginBottom: 24 },
  photo: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 4, marginBottom: 24 },
  tile: { width: 96, height: 96 },
  hint: { flex: 1 },
});
