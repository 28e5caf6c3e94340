import { settings } from '@/settings';
import { browser } from './browser';
import { testPaymentSheet } from './testPaymentSheet';

export type SheetOutcome =
  { type: 'done' } | { type: 'cancelled' } | { type: 'failed'; code: string; message: string };

export type SheetSetup = {
  /** The payment service's key for apps; it opens nothing by itself. */
  publishableKey: string;
  customer: string;
  /** Short-lived key of the customer */
  ephemeralKey: string;
  /** Client secret of the card's set-up */
  setupIntent: string;
  billingName: string;
};

/** The payment service's own form for a card, whose number the app never sees. Its calls never reject. */
export type PaymentSheet = {
  prepare(setup: SheetSetup): Promise<SheetOutcome>;
  /** Opens the prepared sheet; after a cancel it can be opened again. */
  present(): Promise<SheetOutcome>;
};

/** The sheet's pages of a bank lead back here. */
const returnUrl = 'tavro://payment';

const outcomeOf = (error?: { code?: string; message: string }): SheetOutcome => {
  if (!error) return { type: 'done' };
  if (error.code === 'Canceled') return { type: 'cancelled' };
  return { type: 'failed', code: error.code ?? 'Failed', message: error.message };
};

const failed = (error: unknown) =>
  outcomeOf({ message: error instanceof Error ? error.message : String(error) });

/** Loaded when the first card is registered: few starts of the app do. */
const loadService = () => import('@stripe/stripe-react-native');

/** The set-up of the card that the sheet asks for */
let prepared = '';

const serviceSheet: PaymentSheet = {
  async prepare({ publishableKey, customer, ephemeralKey, setupIntent, billingName }) {
    prepared = setupIntent;
    try {
      const { initStripe, initPaymentSheet, resetPaymentSheetCustomer } = await loadService();
      await initStripe({
        publishableKey,
        urlScheme: 'tavro',
        merchantIdentifier: 'merchant.com.tavroPatient',
      });
      // The phone's former user may still be signed in at the payment service.
      await resetPaymentSheetCustomer();
      const { error } = await initPaymentSheet({
        merchantDisplayName: 'Tavro Patient Inc',
        customerId: customer,
        customerEphemeralKeySecret: ephemeralKey,
        setupIntentClientSecret: setupIntent,
        allowsDelayedPaymentMethods: true,
        defaultBillingDetails: { name: billingName || 'Tavro Patient' },
        returnURL: returnUrl,
      });
      return outcomeOf(error);
    } catch (error) {
      return failed(error);
    }
  },
  async present() {
    try {
      const { handleURLCallback, presentPaymentSheet, retrieveSetupIntent } = await loadService();
      const stop = browser.onUrl((url) => {
        if (url.startsWith(returnUrl)) void handleURLCallback(url);
      });
      const outcome = outcomeOf((await presentPaymentSheet().finally(stop)).error);
      if (outcome.type !== 'failed') return outcome;
      // Whoever looks at the bank's app, and comes back by this one's icon, loses the sheet on Android, not the card.
      const { setupIntent } = await retrieveSetupIntent(prepared);
      return setupIntent?.status === 'Succeeded' ? { type: 'done' } : outcome;
    } catch (error) {
      return failed(error);
    }
  },
};

/** Without a test key a developer's build plays the sheet. */
export const paymentSheet: PaymentSheet =
  settings.releaseChannel === 'development' && !settings.payment.testPublishableKey
    ? testPaymentSheet
    : serviceSheet;
