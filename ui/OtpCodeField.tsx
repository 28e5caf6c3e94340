import type { Control } from 'react-hook-form';
import { View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FormField } from './FormField';
import { OtpCodeInput } from './OtpCodeInput';

interface Props {
  control: Control<{ code: string }>;
  /** Said of a code that is too short */
  invalid: string;
  onSubmit: () => void;
}

/** The one-time code of a form. */
export const OtpCodeField = ({ control, invalid, onSubmit }: Props) => (
  <View style={{ alignItems: 'center' }}>
    <FormField
      control={control}
      name="code"
      rules={{
        required: IMLocalized('str_enterCode'),
        pattern: { value: /\d{4}/, message: invalid },
      }}
    >
      {({ value, onChange }, isWrong) => (
        <OtpCodeInput value={value} isWrong={isWrong} onChangeText={onChange} onSubmitEditing={onSubmit} />
      )}
    </FormField>
  </View>
);
