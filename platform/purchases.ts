import { settings } from '@/settings';
import { device } from './device';
import { testPurchases } from './testPurchases';

export type Purchase = {
  id: string;
  productId: string;
  /** What the app store's server proves the purchase by. */
  receipt?: string;
  /** The buyer's, as handed to `buy`; absent where the store does not know it. */
  account?: string;
};

export type Purchases = {
  /** Whether anything can be bought here at all */
  hasStore: boolean;
  /** Connects to the app store; gives those of the products that it sells. */
  products(ids: string[]): Promise<string[]>;
  /**
   * Lets the user buy a product; rejects when the user or the store declines. The store keeps the account's id, a
   * UUID, with the purchase: a phone's next user may belong to another account.
   */
  buy(productId: string, account?: string): Promise<Purchase>;
  /** Tells the store that the product has been handed over, so that it can be bought again. */
  finish(purchase: Purchase): Promise<void>;
  /** Paid purchases that have not been finished. */
  unfinished(): Promise<Purchase[]>;
};

/** Loaded when the first purchase needs it: few starts of the app do. */
async function openStore() {
  const store = await import('expo-iap');
  await store.initConnection();
  return store;
}
type StorePurchase = import('expo-iap').Purchase;

const accountOf = (purchase: StorePurchase) =>
  'appAccountToken' in purchase
    ? purchase.appAccountToken
    : 'obfuscatedAccountIdAndroid' in purchase
      ? purchase.obfuscatedAccountIdAndroid
      : undefined;

const toPurchase = (purchase: StorePurchase): Purchase => ({
  id: purchase.id,
  productId: purchase.productId,
  receipt: purchase.purchaseToken ?? undefined,
  account: accountOf(purchase)?.toLowerCase(),
});

async function openPurchases(): Promise<StorePurchase[]> {
  const store = await openStore();
  const open = await (device.os === 'ios'
    ? store.getPendingTransactionsIOS()
    : store.getAvailablePurchases());
  return open.filter(({ purchaseState }) => purchaseState === 'purchased');
}

const storePurchases: Purchases = {
  hasStore: true,
  async products(ids) {
    const store = await openStore();
    return ((await store.fetchProducts({ skus: ids, type: 'in-app' })) ?? []).map(({ id }) => id);
  },
  async buy(productId, account) {
    const store = await openStore();
    return new Promise<Purchase>((resolve, reject) => {
      const stop = () => listeners.forEach((listener) => listener.remove());
      const fail = (error: unknown) => {
        stop();
        reject(error);
      };
      const hear = (purchase?: StorePurchase | null) => {
        if (purchase?.productId !== productId) return;
        // One that is paid later, at a shop's counter, then stands among the unfinished ones.
        if (purchase.purchaseState !== 'purchased') return fail(new Error('The payment is pending'));
        stop();
        resolve(toPurchase(purchase));
      };
      const listeners = [store.purchaseUpdatedListener(hear), store.purchaseErrorListener(fail)];
      const request = {
        apple: { sku: productId, appAccountToken: account },
        google: { skus: [productId], obfuscatedAccountId: account },
      };
      // The listener hears of each purchase once: one that was left unfinished comes by this answer alone.
      store.requestPurchase({ request, type: 'in-app' }).then((answer) => hear([answer].flat()[0]), fail);
    });
  },
  async finish({ id }) {
    const store = await openStore();
    const purchase = (await openPurchases()).find((open) => open.id === id);
    if (purchase) await store.finishTransaction({ purchase, isConsumable: true });
  },
  unfinished: async () => (await openPurchases()).map(toPurchase),
};

/** The app store knows only the apps that it sells: a developer's build plays the purchase. */
export const purchases: Purchases =
  settings.releaseChannel === 'development' ? testPurchases : storePurchases;
