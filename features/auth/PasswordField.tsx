import { useState } from 'react';
import { Controller, type Control } from 'react-hook-form';
import { FormErrorText } from '@/ui/FormErrorText';
import { TextInputField } from '@/ui/TextInputField';

export interface PasswordForm {
  password: string;
}

interface Props {
  control: Control<PasswordForm>;
  label: string;
  /** Shown when nothing was entered */
  missing: string;
  tooShort: string;
  maxLength?: number;
  /** For a screen with a switch that shows its passwords; without it, the field has an eye. */
  isShown?: boolean;
  /** Called by the keyboard's "go"; without it, the keyboard has none. */
  onSubmit?: () => void;
}

/** The password of an existing account. */
export function PasswordField({ control, label, missing, tooShort, maxLength, isShown, onSubmit }: Props) {
  const [isEyeOpen, setIsEyeOpen] = useState(false);
  return (
    <Controller
      name="password"
      control={control}
      rules={{ required: missing, pattern: { value: /.{5}/, message: tooShort } }}
      render={({ field, fieldState: { error } }) => (
        <>
          <TextInputField
            label={label}
            secureTextEntry
            isShowPassword={isShown ?? isEyeOpen}
            onClickIsShowPassword={isShown === undefined ? () => setIsEyeOpen(!isEyeOpen) : undefined}
            maxLength={maxLength}
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="current-password"
            textContentType="password"
            returnKeyType={onSubmit && 'go'}
            onChangeText={field.onChange}
            onSubmitEditing={onSubmit}
          />
          {error && <FormErrorText>{error.message}</FormErrorText>}
        </>
      )}
    />
  );
}
