import type { ComponentProps } from 'react';
import { PasswordField } from '@/features/auth/PasswordField';
import { IMLocalized } from '@/i18n/IMLocalized';

type Props = Pick<ComponentProps<typeof PasswordField>, 'control' | 'isShown' | 'onSubmit'>;

/** The password that the account has now, without which its access can't be changed. */
export function CurrentPasswordField(props: Props) {
  return (
    <PasswordField
      {...props}
      label={IMLocalized('str_password')}
      missing={IMLocalized('str_enterPassword')}
      tooShort={IMLocalized('str_passwordValid')}
    />
  );
}
