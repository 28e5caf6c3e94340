import { settings } from '@/settings';
import { showAlert } from './alert';
import { http } from './http';
import type { PaymentSheet, SheetOutcome } from './paymentSheet';

let prepared = '';

/** The local service plays the payment service, which keeps the card. */
async function saveCard(): Promise<SheetOutcome> {
  try {
    await http({
      method: 'POST',
      url: `${settings.localService}/dev/cards`,
      headers: { 'Content-Type': 'application/json' },
      data: JSON.stringify({ setupIntent: prepared }),
    });
    return { type: 'done' };
  } catch (error) {
    return { type: 'failed', code: 'Failed', message: String(error) };
  }
}

/** Stands in for the payment service in development: the person at the screen registers a card or declines. */
export const testPaymentSheet: PaymentSheet = {
  async prepare({ setupIntent }) {
    prepared = setupIntent;
    return { type: 'done' };
  },
  present: () =>
    new Promise((resolve) =>
      showAlert('テスト決済', '実際のカードは登録されません。', [
        { text: 'キャンセル', style: 'cancel', onPress: () => resolve({ type: 'cancelled' }) },
        { text: '登録する', onPress: () => resolve(saveCard()) },
      ]),
    ),
};
