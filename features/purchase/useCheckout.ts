import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { UserStatus } from '@/api/rails/users';
import type { ConsultationPatient } from '@/app/consultation/consultationPatient';
import { toFormData } from '@/app/formParts';
import { openNested } from '@/app/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { resultOf, wasAnswered } from '@/app/reply';
import { failureText, showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useConsultation } from '@/app/stores/consultation';
import { usePatients } from '@/app/stores/patients';
import { usePoints } from '@/app/stores/points';
import { useIsOpen } from '@/app/useIsOpen';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { consultationParts } from './consultationForm';
import { isPriced, ledgerRows, totalOf, type DoctorChoice, type Order } from './ledger';

const choiceEvents = {
  none: '_NormalConsultationSubmit',
  favorite: '_FavoriteDoctorConsultationSubmit',
  specific: '_SpecialDoctorConsultationSubmit',
} as const satisfies Record<DoctorChoice, string>;

const priorityEvent = ({ choice, isMunicipal, tier }: Order) => {
  const priority = choice === 'specific' || isMunicipal ? undefined : tier?.priority;
  if (priority === 1) return '_PriorityLowSubmit';
  return priority === 2 ? '_PriorityMediumSubmit' : '_PriorityHighSubmit';
};

/**
 * A post outlives the screen that began it: neither a second tap nor leaving and coming back may send, and
 * charge, the consultation twice.
 */
const alone = oneAtATime();

/** The bill of the order, and what the button under it does. */
export function useCheckout(order: Order) {
  const { token } = useAuth().state;
  const [owner] = usePatients().state.patients;
  const consultation = useConsultation();
  const points = usePoints();
  const track = useOwnerEvent();
  const [isSending, setSending] = useState(false);
  const [failure, setFailure] = useState<string>();
  const [onceAtATime] = useState(oneAtATime);
  const isOpen = useIsOpen();

  const rows = ledgerRows(points.state.points, order);
  const isShort = totalOf(rows) < 0;

  const handlePurchase = () =>
    onceAtATime(async () => {
      if (!(await alone(purchase))) {
        setFailure('前の相談を送信しています。\n完了してから、もう一度お試しください。');
      }
    });

  async function purchase() {
    track('_PointPurchaseSubmit');
    if (isShort) {
      track('_PointNeedtoPurchass');
      return openNested('Purchase', 'PointPurchase');
    }
    const { patient } = consultation.state;
    if (!patient || !isPriced(order)) return;
    setSending(true);
    setFailure(undefined);
    // After a success the button stays busy: the screen is on its way out.
    setSending(await send(patient));
  }

  async function send(patient: ConsultationPatient): Promise<boolean> {
    let status: UserStatus;
    try {
      status = resultOf(await tavroRailsApi.users.checkUserStatus(token));
    } catch (error) {
      setFailure(
        wasAnswered(error)
          ? failureText(error)
          : '送信できませんでした。\n通信環境をご確認のうえ、もう一度お試しください。',
      );
      return false;
    }
    track(priorityEvent(order));
    track(choiceEvents[order.choice]);
    try {
      const companyUser = status.consultation?.company_user;
      const parts = consultationParts({
        consultation: consultation.state,
        patient,
        owner,
        order,
        companyUser,
      });
      const { data } = await tavroRailsApi.consultation.postConsultatiaon(
        token,
        patient.id,
        await toFormData(parts),
      );
      if (data.status !== 1) {
        showAlert(data.message ? JSON.stringify(data.message) : IMLocalized('txt_server_title'));
        return false;
      }
    } catch (error) {
      showRequestError(error);
      return false;
    }
    points.dispatch({ type: 'SPEND_POINTS', points: points.state.points - totalOf(rows) });
    // Whoever left meanwhile may be answering the next questionnaire.
    if (isOpen()) {
      consultation.dispatch({ type: 'RESET' });
      openNested('Tab', 'HomeTab');
    }
    showAlert('相談が送信されました', '医師からの返答をお待ちください。');
    return true;
  }

  return { rows, isShort, isSending, failure, handlePurchase };
}
