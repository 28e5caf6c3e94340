import type { ReactNode } from 'react';
import { useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { IMLocalized } from '@/i18n/IMLocalized';
import { GradientButton } from './GradientButton';
import { HeroPage } from './HeroPage';
import { NewPasswordFields } from './NewPasswordFields';
import { PressableRow } from './PressableRow';
import { Screen } from './Screen';
import { TitleHeader } from './TitleHeader';
import type { NewPassword } from './useNewPassword';

interface Props {
  newPassword: NewPassword;
  isBusy: boolean;
  /** What is asked for before the new password */
  children?: ReactNode;
  onSubmit: () => void;
}

/** The screen that gives an account another password. */
export function NewPasswordPage({ newPassword, isBusy, children, onSubmit }: Props) {
  const { password, isComplete, fields } = newPassword;
  useUnsavedQuestion(password !== '', isBusy);
  return (
    <Screen header={<TitleHeader back>{IMLocalized('txt_changePassHeader')}</TitleHeader>}>
      <HeroPage>
        <PressableRow>
          {children}
          <NewPasswordFields
            {...fields}
            label={IMLocalized('str_newPass')}
            confirmLabel={IMLocalized('txt_newPassConfirm')}
          />
        </PressableRow>
        <GradientButton
          size="l"
          color={isComplete ? 'primary' : 'disabled'}
          disabled={!isComplete}
          isLoading={isBusy}
          onPress={onSubmit}
        >
          {IMLocalized('txt_submit')}
        </GradientButton>
      </HeroPage>
    </Screen>
  );
}
