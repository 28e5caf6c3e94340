import { IMLocalized } from '@/i18n/IMLocalized';
import { cleanEmail } from '@/ui/FormEmailField';
import { TextInputField } from '@/ui/TextInputField';
import { FieldError } from './FieldError';
import type { MemberErrors } from './memberErrors';
import { neverKept } from './neverKept';
import { useEditedMember } from './useEditedMember';

/** How the member signs in on a tablet that a company shares. */
export function SignInFields({ errors }: { errors: MemberErrors }) {
  const { member, change, text } = useEditedMember();
  return (
    <>
      <FieldError error={errors.email}>
        <TextInputField
          label={IMLocalized('str_mail')}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          value={member.email ?? ''}
          onChangeText={(typed) => change({ email: cleanEmail(typed) })}
        />
      </FieldError>
      <FieldError error={errors.password}>
        <TextInputField
          {...neverKept}
          label={IMLocalized('str_password')}
          secureTextEntry
          {...text('password')}
        />
      </FieldError>
      <FieldError error={errors.confirmPassword}>
        <TextInputField
          {...neverKept}
          label={IMLocalized('txt_newPassConfirm')}
          secureTextEntry
          {...text('confirmPassword')}
        />
      </FieldError>
    </>
  );
}
