import type { Control } from 'react-hook-form';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FormField } from '@/ui/FormField';
import { isWholeNumber, PhoneNumberInput } from '@/ui/PhoneNumberInput';
import { SizeBox } from '@/ui/SizeBox';

export interface MobileNumberForm {
  /** In international form */
  mobileNumber: string;
}

interface Props {
  control: Control<MobileNumberForm>;
  /** A company's tablet signs in with an ID in place of a number: only the server can tell whether it is right. */
  takesId?: boolean;
  onSubmit: () => void;
}

export function MobileNumberField({ control, takesId, onSubmit }: Props) {
  return (
    <>
      <FormField
        name="mobileNumber"
        control={control}
        rules={{
          required: IMLocalized('txt_pleaseEnterMobile'),
          validate: (number) =>
            (takesId ? /\d{9}$/.test(number) : isWholeNumber(number)) || IMLocalized('txt_enterValidPhoneNo'),
        }}
      >
        {({ onChange }) => <PhoneNumberInput onChangeText={onChange} onSubmitEditing={onSubmit} />}
      </FormField>
      <SizeBox height={8} />
    </>
  );
}
