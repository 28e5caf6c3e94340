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
  onSubmit: () => void;
}

/** The password of an existing account. */
export function PasswordField({ control, label, missing, tooShort, onSubmit }: Props) {
  const [isShown, setIsShown] = useState(false);
  return (
    <Controller
      name="password"
      control={control}
      rules={{ required: missing, pattern: { value: /.{5,48}/, message: tooShort } }}
      render={({ field, fieldState: { error } }) => (
        <>
          <TextInputField
            label={label}
            secureTextEntry
            isShowPassword={isShown}
            onClickIsShowPassword={() => setIsShown(!isShown)}
            maxLength={48}
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="current-password"
            textContentType="password"
            returnKeyType="go"
            onChangeText={field.onChange}
            onSubmitEditing={onSubmit}
          />
          {error && <FormErrorText>{error.message}</FormErrorText>}
        </>
      )}
    />
  );
}
