import { tavroRailsApi } from '@/api/rails';
import { Refusal } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useOnlineMedical } from '@/app/stores/onlineMedical';

/** Gives the function that tells whether the user has a card saved at the payment service. */
export function useCardCheck() {
  const { token } = useAuth().state;
  const { state, dispatch } = useOnlineMedical();

  return async (): Promise<boolean> => {
    const { onlineMedical } = tavroRailsApi;
    let customer = state.customerStripe;
    if (!customer) {
      customer = (await onlineMedical.getUserCreditCard(token)).data.result?.customer;
      // Who has never registered a card isn't known there.
      if (!customer) return false;
      dispatch({ type: 'UPDATE_CUSTOMER_STRIPE', customerStripe: customer });
    }
    const { data: cards } = (await onlineMedical.getListCard(token, customer)).data;
    if (!cards) throw new Refusal('checkPaymentMethodByCustomerId not found data');
    return cards.length > 0;
  };
}
