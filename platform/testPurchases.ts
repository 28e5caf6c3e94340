import { showAlert } from './alert';
import { kv } from './kv';
import type { Purchase, Purchases } from './purchases';

const key = 'testPurchases';

const unfinished = async () => JSON.parse((await kv.get(key)) ?? '[]') as Purchase[];

/** Stands in for the app store in development: the person at the screen confirms or declines the payment. */
export const testPurchases: Purchases = {
  hasStore: true,
  products: async (ids) => ids,
  buy: (productId, account) =>
    new Promise((resolve, reject) => {
      const pay = async () => {
        const purchase = { id: `${productId}-${Date.now()}`, productId, receipt: 'test', account };
        await kv.set(key, JSON.stringify([...(await unfinished()), purchase]));
        resolve(purchase);
      };
      showAlert('テスト購入', `${productId}\n実際の支払いは発生しません。`, [
        {
          text: 'キャンセル',
          style: 'cancel',
          onPress: () => reject(new Error('The purchase was cancelled')),
        },
        { text: '購入する', onPress: () => pay().catch(reject) },
      ]);
    }),
  async finish({ id }) {
    const rest = (await unfinished()).filter((purchase) => purchase.id !== id);
    await kv.set(key, JSON.stringify(rest));
  },
  unfinished,
};
