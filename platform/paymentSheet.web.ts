import { settings } from '@/settings';
import { browserTexts } from './browserTexts';
import type { PaymentSheet, SheetOutcome } from './paymentSheet';
import { testPaymentSheet } from './testPaymentSheet';

async function refuse(): Promise<SheetOutcome> {
  const { noCardTitle, noCard } = browserTexts();
  return { type: 'failed', code: noCardTitle, message: noCard };
}

export const paymentSheet: PaymentSheet =
  settings.releaseChannel === 'development' ? testPaymentSheet : { prepare: refuse, present: refuse };
