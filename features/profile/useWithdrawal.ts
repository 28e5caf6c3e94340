import { useNavigation } from '@react-navigation/native';
import { tavroRailsApi } from '@/api/rails';
import { ask } from '@/app/ask';
import { openRoute } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { showAlert } from '@/platform/alert';
import type { MenuTexts } from './texts';

/** Gives the questions on the way to the withdrawal; `onEnd` is called once they are answered. */
export function useWithdrawal(texts: MenuTexts, onEnd: () => void) {
  const { token } = useAuth().state;
  const owner = usePatients().state.patients.at(0);
  const reportOwner = useOwnerEvent();
  const { isFocused } = useNavigation();
  const [, run] = useBusy();

  const confirm = async (title: string, message: string, yes: string, no = texts.txtCancel) =>
    (await ask(title, message, [
      { text: yes, value: true },
      { text: no, style: 'cancel' },
    ])) === true;

  async function isConfirmed(ownerId: number): Promise<boolean> {
    const { txtWithDraw, txtWithDrawConfirm, txtWithDrawOk, txtYes, txtNo } = texts;
    if (!(await confirm(txtWithDrawConfirm, texts.txtSureWithDraw, 'OK'))) return false;
    if (!(await confirm(txtWithDrawConfirm, texts.txtAlertMedicalRecord, txtWithDrawOk))) return false;

    const { data } = await tavroRailsApi.users.checkPendingConsultations(token, ownerId);
    reportOwner('_WithdrawAccountOpen');
    // Whoever left the menu meanwhile has changed their mind.
    if (!isFocused()) return false;
    if (data.status !== 1) {
      showAlert(data.message || 'Something went wrong !!!');
      return false;
    }
    if (data.result?.pending === false) return true;
    return confirm(txtWithDraw, texts.txtConsultationWaiting, txtYes, txtNo);
  }

  return async function withdraw() {
    if (!owner) return;
    await run(
      () => isConfirmed(owner.id).finally(onEnd),
      (goesOn) => goesOn && openRoute('Profile/UnsubscribeAccountScreen'),
    );
  };
}
