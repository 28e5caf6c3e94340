import { useState } from 'react';
import { IMLocalized } from '@/i18n/IMLocalized';
import type { PasswordChecks } from './PasswordRequirements';

function checkPassword(typed: string): PasswordChecks {
  return {
    moreThan10Char: typed.length >= 10 && typed.length <= 48,
    includeNumbers: /[0-9]/.test(typed),
    includeUppercase: /[A-Z]/.test(typed),
    includeLowercase: /[a-z]/.test(typed),
    includeSymbols: /[!-/:-@[-`{-~]/.test(typed),
  };
}

function passwordError(password: string) {
  if (!password) return IMLocalized('str_enterPassword');
  if (/\s/.test(password)) return IMLocalized('str_passwordBlank');
  const isValid = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)[!-~]{8,48}$/.test(password);
  return isValid ? undefined : IMLocalized('str_passwordValid');
}

function confirmationError(password: string, confirmation: string) {
  if (!confirmation) return IMLocalized('str_confirmPass');
  return confirmation === password ? undefined : IMLocalized('str_passNotMatch');
}

/** A new password that is typed twice, for `NewPasswordFields`. One with a blank is refused, never changed: the log-in sends it as it is typed. */
export function useNewPassword() {
  const [typed, setTyped] = useState({ password: '', confirmation: '' });
  const [errors, setErrors] = useState<{ password?: string; confirmation?: string }>({});
  const [isShown, setIsShown] = useState(false);

  const { password, confirmation } = typed;
  const checks = checkPassword(password);

  return {
    password,
    /** What the checklist asks for is there: the send button can be pressed. */
    isComplete:
      checks.moreThan10Char && checks.includeNumbers && checks.includeUppercase && checks.includeLowercase,
    /** The passwords are shown in clear. */
    isShown,
    /** Puts what is wrong under the fields; true when nothing is. */
    validate() {
      const found = {
        password: passwordError(password),
        confirmation: confirmationError(password, confirmation),
      };
      setErrors(found);
      return !found.password && !found.confirmation;
    },
    fields: {
      checks,
      errors,
      isShown,
      onToggleShown: () => setIsShown(!isShown),
      onChange(change: Partial<typeof typed>) {
        setTyped((before) => ({ ...before, ...change }));
        setErrors({});
      },
    },
  };
}

export type NewPassword = ReturnType<typeof useNewPassword>;
