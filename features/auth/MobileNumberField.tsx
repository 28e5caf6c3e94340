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
  /** Of an account: a company's device may sign in with an ID of eleven digits in place of a number. */
  isKnown?: boolean;
  onSubmit: () => void;
}

export function MobileNumberField({ control, isKnown, onSubmit }: Props) {
  return (
    <>
      <FormField
        name="mobileNumber"
        control={control}
        rules={{
          required: IMLocalized('txt_pleaseEnterMobile'),
          validate: (number) =>
            (isKnown ? /\d{9}$/.test(number) : isWholeNumber(number)) || IMLocalized('txt_enterValidPhoneNo'),
        }}
      >
        {({ onChange }) => <PhoneNumberInput onChangeText={onChange} onSubmitEditing={onSubmit} />}
      </FormField>
      <SizeBox height={8} />
    </>
  );
}
