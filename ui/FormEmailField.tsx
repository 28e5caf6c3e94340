import type { FieldPath, FieldValues } from 'react-hook-form';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FormTextField, type FormTextFieldProps } from './FormTextField';
import type { TextInputFieldProps } from './TextInputField';

export const emailEntry: TextInputFieldProps = {
  placeholder: '*****@****',
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoCorrect: false,
  autoComplete: 'email',
  textContentType: 'emailAddress',
};

/** Keyboards add a blank after an address that they complete. */
export const cleanEmail = (typed: string) => typed.trim();

/** An e-mail address that must be given. */
export function FormEmailField<Form extends FieldValues, Name extends FieldPath<Form>>(
  props: FormTextFieldProps<Form, Name>,
) {
  return (
    <FormTextField
      label={IMLocalized('str_mail')}
      {...emailEntry}
      clean={cleanEmail}
      rules={{
        required: IMLocalized('str_enterEmail'),
        pattern: { value: /\S+@\S+/, message: IMLocalized('str_emailValid') },
      }}
      {...props}
    />
  );
}
