import type { ScreenProps } from '@/app/navigation';
import { useBackEndsSignUp, useFinishAuthProcessing } from '@/app/session/useFinishAuthProcessing';
import { useAuth } from '@/app/stores/auth';
import { IMLocalized } from '@/i18n/IMLocalized';
import { CodeEntry } from '@/ui/CodeEntry';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Screen } from '@/ui/Screen';
import { useSchoolVerification } from './useSchoolVerification';

/** Takes the code or the ID that a school hands out to register a pupil. */
export function SchoolQrModal({ route }: ScreenProps<'Member/SchoolQrModal'>) {
  const { flagAuthIsProcessing } = useAuth().state;
  const finishAuthProcessing = useFinishAuthProcessing();
  const { isBusy, verifyCode, verifyId } = useSchoolVerification(route.params?.backTo);
  useBackEndsSignUp();
  return (
    <Screen
      header={
        <FloatingHeader back={flagAuthIsProcessing ? finishAuthProcessing : true} statusBarColor="white" />
      }
    >
      <CodeEntry
        texts={{
          description: IMLocalized('txt_pleaseEneterQR'),
          label: 'ID',
          register: IMLocalized('txt_register'),
        }}
        hasRefresh
        onScanned={verifyCode}
        onInputText={verifyId}
        isLoading={isBusy}
      />
    </Screen>
  );
}
