import { useEffect, useEffectEvent, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { PointPackage } from '@/api/rails/points';
import type { EventKey } from '@/app/attributionEvents';
import { oneAtATime } from '@/app/oneAtATime';
import { failureText } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { showAlert } from '@/platform/alert';
import { device } from '@/platform/device';
import { purchases, type Purchase } from '@/platform/purchases';
import { productIds, productOf } from './products';
import { usePoints } from './store';

const tell = (message: string) => showAlert('Tavro', message);
const NO_STORE = 'ストアとの接続が正常に行えませんでした。時間をおいて再度お試し下さい。';

/**
 * The point store credits one purchase at a time, and a purchase outlives the screen that began it: while one
 * runs, no screen starts another or reports the same one again.
 */
const alone = oneAtATime();

const soldPoints = [100, 210, 320, 530, 1070, 2200, 3350, 4600, 5900, 12000] as const;

function EventsbyPoints(points: number): EventKey {
  const sold = soldPoints.find((known) => known === points);
  return sold ? `_${sold}PointsPurchased` : '_NoPointsPurchased';
}

async function openStore(): Promise<boolean> {
  try {
    await purchases.products(productIds);
    return true;
  } catch {
    tell(NO_STORE);
    return false;
  }
}

async function loadPackages(token?: string): Promise<PointPackage[]> {
  if (!token) return [];
  try {
    const { data } = await tavroRailsApi.pointPurchase.pointPurchaseList(token);
    return data.result ?? [];
  } catch (error) {
    tell(failureText(error));
    return [];
  }
}

/** The packages on sale, and the way to buy one. */
export function usePointSale() {
  const { token } = useAuth().state;
  const { dispatch } = usePoints();
  const track = useOwnerEvent();
  const [packages, setPackages] = useState<PointPackage[]>([]);
  const [isStoreReady, setStoreReady] = useState(false);
  /** The package that is being bought or reported. */
  const [busyId, setBusyId] = useState<number>();

  async function purchasePointAPI(purchase: Purchase, { id, point }: PointPackage) {
    if (!token) return;
    try {
      const { data } = await tavroRailsApi.pointPurchase.postPointPurchase(token, {
        point_id: id,
        ...(device.os === 'ios' && { receipt: purchase.receipt }),
      });
      if (data.status === 1) {
        // Named again: since the purchase began, the store may have forgotten it.
        dispatch({ type: 'REQUEST_POINT_PURCHASE', points: point });
        dispatch({ type: 'FINISH_POINT_PURCHASE' });
      } else {
        showAlert(data.message ?? '');
        dispatch({ type: 'RESET' });
      }
    } catch (error) {
      // The purchase stays unfinished in the store, and is reported when the screen next opens.
      return tell(`${failureText(error)}\n\n購入済みのポイントは、次にこの画面を開いたときに反映されます。`);
    }
    await purchases.finish(purchase).catch(() => tell('何かがおかしい'));
  }

  /** Paid purchases that the server has not heard of: their report failed, or the app was closed. */
  const reportUnfinished = (onSale: PointPackage[]) =>
    alone(async () => {
      for (const purchase of await purchases.unfinished().catch(() => [])) {
        const pack = onSale.find((one) => productOf(one) === purchase.productId);
        if (!pack) continue;
        setBusyId(pack.id);
        await purchasePointAPI(purchase, pack);
      }
      setBusyId(undefined);
    });

  const handlePurchase = (pack: PointPackage) =>
    alone(async () => {
      track('_PointPurchaseButtonClick');
      if (!isStoreReady) return tell(NO_STORE);
      setBusyId(pack.id);
      dispatch({ type: 'REQUEST_POINT_PURCHASE', points: pack.point });
      // Where the store declines, it tells the user why.
      const purchase = await purchases.buy(productOf(pack)).catch(() => undefined);
      if (purchase) {
        track(EventsbyPoints(pack.point));
        await purchasePointAPI(purchase, pack);
      }
      setBusyId(undefined);
    });

  const onOpen = useEffectEvent(() => {
    track('_PointPurchaseOpen');
    const store = openStore();
    const onSale = loadPackages(token);
    void store.then(setStoreReady);
    void onSale.then(setPackages);
    void Promise.all([store, onSale]).then(([isOpen, found]) => {
      if (isOpen) void reportUnfinished(found);
    });
  });
  useEffect(() => onOpen(), []);

  return { packages, busyId, handlePurchase };
}
