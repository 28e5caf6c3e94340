import { settings } from '@/settings';
import type { PaymentSheet, SheetOutcome } from './paymentSheet';
import { testPaymentSheet } from './testPaymentSheet';

const refuse = async (): Promise<SheetOutcome> => ({
  type: 'failed',
  code: 'ブラウザでは登録できません',
  message: 'お支払い情報は、スマートフォンのアプリから登録してください。',
});

export const paymentSheet: PaymentSheet =
  settings.releaseChannel === 'development' ? testPaymentSheet : { prepare: refuse, present: refuse };
