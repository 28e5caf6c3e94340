import { paymentPublishableKey, tavroRailsApi } from '@/api/rails';
import { fullName } from '@/api/rails/patientModel';
import { wordOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { showAlert } from '@/platform/alert';
import { paymentSheet, type SheetOutcome } from '@/platform/paymentSheet';

export interface SheetTexts {
  txt_failure: string;
  txt_success: string;
  txt_add_card_success_mesg: string;
}

/** The payment service's form for a card, set up by our server for the account's owner. */
export function usePaymentSheet({ txt_failure, txt_success, txt_add_card_success_mesg }: SheetTexts) {
  const { token } = useAuth().state;
  const owner = usePatients().state.patients.at(0);

  /** `refusal` is what the user reads in place of the server's own words. */
  const prepare = async (refusal?: string): Promise<SheetOutcome> => {
    const { result, message } = wordOf(await tavroRailsApi.onlineMedical.postUserCreditCard(token));
    const fail = (reason = ''): SheetOutcome => ({ type: 'failed', code: txt_failure, message: reason });
    if (!result) return fail(refusal ?? message);
    const { setupIntent, ephemeralKey, customer } = result;
    if (!setupIntent) return fail('Property setupIntent is null');
    return paymentSheet.prepare({
      publishableKey: paymentPublishableKey,
      customer,
      ephemeralKey,
      setupIntent,
      billingName: owner ? fullName(owner).trim() : '',
    });
  };

  /** Tells the user how it ended; who cancelled knows. */
  const tell = (outcome: SheetOutcome) => {
    if (outcome.type === 'done') showAlert(txt_success, txt_add_card_success_mesg);
    else if (outcome.type === 'failed') showAlert(outcome.code, outcome.message);
  };
  return { prepare, tell };
}
