import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { changed } from '@/api/client/changes';
import { SessionEnded } from '@/api/client/SessionEnded';
import { Unanswered } from '@/api/client/Unanswered';
import { tavroRailsApi } from '@/api/rails';
import { fullName } from '@/api/rails/patientModel';
import type { UserStatus } from '@/api/rails/users';
import type { ConsultationPatient } from '@/app/consultation/consultationPatient';
import { toFormData } from '@/app/formParts';
import { openRoute } from '@/app/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { accepted, Refusal, resultOf, wasAnswered } from '@/app/reply';
import { failureText } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useConsultation, type DoctorChoice } from '@/app/stores/consultation';
import { usePatients } from '@/app/stores/patients';
import { usePoints } from '@/app/stores/points';
import { useBusy } from '@/app/useBusy';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { useSeen } from '@/app/useSeen';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { showAlert } from '@/platform/alert';
import { consultationParts } from './consultationForm';
import { isPriced, ledgerRows, priceOf, totalOf, type Order } from './ledger';
import { checkoutTexts, tellNoFavourites } from './texts';
import { countFavourites } from './usePrices';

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
  const texts = useScreenTexts(checkoutTexts);
  const [isBusy, run] = useBusy();
  const [isReady, setReady] = useState(false);
  const [failure, setFailure] = useState<string>();
  const { patient, warnings } = consultation.state;
  const warning = patient && warnings[patient.id];
  const navigation = useNavigation();

  const rows = ledgerRows(points.state.points, order);
  const isShort = totalOf(rows) < 0;
  const isSending = isBusy || Boolean(consultation.state.isSent);

  // Points come and go elsewhere, and so do the hours in which a city pays.
  useEffect(() => void changed('member').then(() => setReady(true)), []);

  const canPay = useSeen(isReady && isPriced(order) ? priceOf(order) : undefined);

  const handlePurchase = () =>
    run(async () => {
      if (!(await alone(purchaseInFlow))) setFailure(texts.stillSending);
    });

  async function purchaseInFlow() {
    consultation.dispatch({ type: 'SENDING', isSending: true });
    await purchase().finally(() => consultation.dispatch({ type: 'SENDING', isSending: false }));
  }

  async function purchase() {
    track('_PointPurchaseSubmit');
    if (isShort) {
      track('_PointNeedtoPurchass');
      return openRoute('Consultation/PointPurchase');
    }
    if (!patient || !isPriced(order)) return;
    setFailure(undefined);
    let status: UserStatus;
    try {
      status = resultOf(await tavroRailsApi.users.checkUserStatus(token));
      if (order.choice === 'favorite' && !(await countFavourites(token))) {
        // The last one was taken back elsewhere: the bill goes on without the surcharge.
        void changed('favorite');
        return tellNoFavourites();
      }
    } catch (error) {
      if (error instanceof SessionEnded) throw error;
      // Whoever has left the bill must not wait for a doctor who was never asked.
      const tell = navigation.isFocused() ? setFailure : showAlert;
      return tell(wasAnswered(error) ? failureText(error) : (warning ?? texts.notSent));
    }
    const balance = status.available_referral_points_new;
    points.dispatch({ type: 'INIT', points: balance });
    // The bill says so now, and the button leads to more points.
    if (totalOf(ledgerRows(balance, order)) < 0) return;
    await send(patient, status.consultation?.company_user);
    points.dispatch({ type: 'SPEND_POINTS', points: points.state.points - totalOf(rows) });
    consultation.dispatch({ type: 'SENT', questions: consultation.state.questions });
    // Whoever has left may be looking at another member's bill.
    const whose = navigation.isFocused() ? '' : `${fullName(patient)}さんの`;
    showAlert(`${whose}相談が送信されました`, '医師からの返答をお待ちください。');
  }

  async function send(patient: ConsultationPatient, companyUser?: number) {
    track(priorityEvent(order));
    track(choiceEvents[order.choice]);
    const parts = consultationParts({ consultation: consultation.state, patient, owner, order, companyUser });
    // A photo of an earlier consultation may be gone, or kept from the browser.
    const form = await toFormData(parts).catch(() => {
      throw new Refusal(texts.mediaUnread);
    });
    try {
      accepted(await tavroRailsApi.consultation.postConsultatiaon(token, patient.id, form));
    } catch (error) {
      // The price may have changed since the bill was drawn: the next try is by the new one.
      if (error instanceof Refusal) await changed('consultation');
      if (error instanceof Unanswered) {
        consultation.dispatch({ type: 'UNANSWERED', patientId: patient.id, warning: failureText(error) });
      }
      throw error;
    }
  }

  return {
    rows,
    isShort: isReady && isShort,
    canPay,
    isSending,
    // The reason of a further failure doesn't hide that the first try may be paid for. It goes while a try runs: screen
    // readers say only what is new.
    failure: (!isSending && [...new Set([warning, failure])].filter(Boolean).join('\n')) || undefined,
    handlePurchase,
  };
}
