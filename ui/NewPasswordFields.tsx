import { IMLocalized } from '@/i18n/IMLocalized';
import { CheckTextButton } from './CheckTextButton';
import { FormErrorText } from './FormErrorText';
import { PasswordRequirements } from './PasswordRequirements';
import { SizeBox } from './SizeBox';
import { TextInputField, type TextInputFieldProps } from './TextInputField';
import type { NewPassword } from './useNewPassword';

type Props = NewPassword['fields'] & {
  label: string;
  confirmLabel: string;
  placeholder?: string;
};

/** A new password with the checklist of its rules, the same again, and the switch that shows them. */
export function NewPasswordFields({
  label,
  confirmLabel,
  placeholder,
  checks,
  errors,
  isShown,
  onToggleShown,
  onChange,
}: Props) {
  const entry: TextInputFieldProps = {
    placeholder,
    secureTextEntry: true,
    isShowPassword: isShown,
    autoComplete: 'new-password',
    textContentType: 'newPassword',
    passwordRules: 'minlength: 10; maxlength: 48; required: lower; required: upper; required: digit;',
  };
  return (
    <>
      <TextInputField {...entry} label={label} onChangeText={(password) => onChange({ password })} />
      <PasswordRequirements {...checks} />
      {errors.password && <FormErrorText>{errors.password}</FormErrorText>}
      <TextInputField
        {...entry}
        label={confirmLabel}
        onChangeText={(confirmation) => onChange({ confirmation })}
      />
      {errors.confirmation && <FormErrorText>{errors.confirmation}</FormErrorText>}
      <SizeBox height={8} />
      <CheckTextButton hasCheckbox isActive={isShown} onPress={onToggleShown}>
        {IMLocalized('txt_password_is_show')}
      </CheckTextButton>
    </>
  );
}
