import { useState } from 'react';
import type { FieldPath, FieldValues } from 'react-hook-form';
import { IMLocalized } from '@/i18n/IMLocalized';
import type { FormFieldProps } from './FormField';
import { FormTextField } from './FormTextField';

interface Props {
  label?: string;
  /** Shown when nothing was entered */
  missing?: string;
  tooShort?: string;
  maxLength?: number;
  /** For a screen with a switch that shows its passwords; without it, the field has an eye. */
  isShown?: boolean;
  /** Called by the keyboard's "go"; without it, the keyboard has none. */
  onSubmit?: () => void;
}

/** The password of an existing account. */
export function PasswordField<Form extends FieldValues, Name extends FieldPath<Form>>({
  label = IMLocalized('str_password'),
  missing = IMLocalized('str_enterPassword'),
  tooShort = IMLocalized('str_passwordValid'),
  isShown,
  onSubmit,
  ...fieldProps
}: Props & Omit<FormFieldProps<Form, Name>, 'rules'>) {
  const [isEyeOpen, setIsEyeOpen] = useState(false);
  return (
    <FormTextField
      {...fieldProps}
      rules={{ required: missing, pattern: { value: /.{5}/, message: tooShort } }}
      label={label}
      secureTextEntry
      isShowPassword={isShown ?? isEyeOpen}
      onClickIsShowPassword={isShown === undefined ? () => setIsEyeOpen(!isEyeOpen) : undefined}
      autoComplete="current-password"
      textContentType="password"
      returnKeyType={onSubmit && 'go'}
      onSubmitEditing={onSubmit}
    />
  );
}
