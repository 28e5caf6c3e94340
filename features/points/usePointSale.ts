import { useEffect, useEffectEvent, useState } from 'react';
import { changed } from '@/api/client/changes';
import { SessionEnded, withinSession } from '@/api/client/SessionEnded';
import { tavroRailsApi } from '@/api/rails';
import type { PointHistoryDay, PointPackage } from '@/api/rails/points';
import type { EventKey } from '@/app/attributionEvents';
import { inJapan } from '@/app/helpers/japanTime';
import { oneAtATime } from '@/app/oneAtATime';
import { resultOf } from '@/app/reply';
import { failureText, showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { usePointDispatch } from '@/app/stores/points';
import { useLoaded } from '@/app/useLoaded';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { showAlert } from '@/platform/alert';
import { device } from '@/platform/device';
import { kv } from '@/platform/kv';
import { purchases, type Purchase } from '@/platform/purchases';
import { productIds, productOf } from './products';
import { saleTexts } from './texts';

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

/** The account's id in the form of a UUID: the stores take no other. */
const buyerId = (authId: string | number | undefined) =>
  authId === undefined ? undefined : `00000000-0000-4000-8000-${String(authId).padStart(12, '0')}`;

async function openStore(): Promise<boolean> {
  try {
    await purchases.products(productIds);
    return true;
  } catch {
    tell(NO_STORE);
    return false;
  }
}

async function finish(purchase: Purchase, key: string) {
  try {
    await purchases.finish(purchase);
    await kv.remove(key);
  } catch {
    tell('何かがおかしい');
  }
}

/** When a purchase was first reported, and the entries of the history that had added so many points by then */
interface FirstReport {
  at: string;
  ids: number[];
}

/** Only what was added around that time: later, the same may have been bought on another phone. */
const isOf = ({ at, ids }: FirstReport, { id, created_at }: PointHistoryDay['history'][number]) =>
  !ids.includes(id) && Math.abs(inJapan(created_at).diff(inJapan(at), 'minute')) <= 5;

/** The packages on sale, and the way to buy one. */
export function usePointSale() {
  const { token, authId } = useAuth().state;
  const account = buyerId(authId);
  const dispatch = usePointDispatch();
  const track = useOwnerEvent();
  const texts = useScreenTexts(saleTexts);
  /** Not known until the store has answered */
  const [isStoreReady, setStoreReady] = useState<boolean>();
  /** The package that is being bought or reported. */
  const [busyId, setBusyId] = useState<number>();

  /** The entries of the history that added so many points */
  const additionsOf = async ({ point }: PointPackage) =>
    resultOf(await tavroRailsApi.pointPurchase.patientGetPointHistories(token))
      .flatMap(({ history }) => history)
      .filter(({ referral_point }) => referral_point === point);

  /** What can't be read or kept keeps nobody from the points that were paid for. */
  const rememberAdditions = (key: string, pack: PointPackage) =>
    additionsOf(pack)
      .then((additions) =>
        kv.set(key, JSON.stringify({ at: new Date(), ids: additions.map(({ id }) => id) })),
      )
      .catch(() => {});

  const credit = () => {
    dispatch({ type: 'FINISH_POINT_PURCHASE' });
    // A balance that was asked for before must not follow this one.
    void changed('purchase');
  };

  async function purchasePointAPI(purchase: Purchase, pack: PointPackage) {
    if (!token) return;
    const { id, point } = pack;
    /**
     * Outlives the app: true once the server has answered, since a purchase that the store could not finish comes back;
     * before that, what the history held when the purchase was first reported.
     */
    const key = `reportedPurchase ${purchase.id}`;
    try {
      const reported = JSON.parse((await kv.get(key)) ?? 'null') as true | FirstReport | null;
      if (reported === true) return await finish(purchase, key);
      if (!reported) await rememberAdditions(key, pack);
      else if ((await additionsOf(pack)).some((addition) => isOf(reported, addition))) {
        // Credited, though the answer got lost: the balance has it.
        dispatch({ type: 'RESET' });
        credit();
        return await finish(purchase, key);
      }
      const { data } = await tavroRailsApi.pointPurchase.postPointPurchase(token, {
        point_id: id,
        ...(device.os === 'ios' && { receipt: purchase.receipt }),
      });
      if (data.status === 1) {
        // Named again: since the purchase began, the store may have forgotten it.
        dispatch({ type: 'REQUEST_POINT_PURCHASE', points: point });
        credit();
      } else {
        showAlert(data.message || IMLocalized('txt_server_title'));
        dispatch({ type: 'RESET' });
      }
      await kv.set(key, 'true').catch(() => {});
    } catch (error) {
      if (error instanceof SessionEnded) throw error;
      // The purchase stays unfinished in the store, and is reported when the screen next opens.
      return tell(`${failureText(error)}\n\n${texts.creditedLater}`);
    }
    await finish(purchase, key);
  }

  /** Paid purchases that the server has not heard of: their report failed, or the app was closed. */
  const reportUnfinished = (onSale: PointPackage[]) =>
    alone(async () => {
      for (const purchase of await purchases.unfinished().catch(() => [])) {
        // Paid by another account, whose points they are.
        if (purchase.account && purchase.account !== account) continue;
        const pack = onSale.find((one) => productOf(one) === purchase.productId);
        if (!pack) {
          tell(texts.notOnSale);
          continue;
        }
        setBusyId(pack.id);
        await purchasePointAPI(purchase, pack);
      }
      setBusyId(undefined);
    }).catch(showRequestError);

  const handlePurchase = (pack: PointPackage) =>
    alone(async () => {
      track('_PointPurchaseButtonClick');
      if (!isStoreReady) return tell(NO_STORE);
      setBusyId(pack.id);
      dispatch({ type: 'REQUEST_POINT_PURCHASE', points: pack.point });
      // Where the store declines, it tells the user why.
      const bought = purchases.buy(productOf(pack), account).catch(() => undefined);
      const purchase = await withinSession(bought);
      if (purchase) {
        track(EventsbyPoints(pack.point));
        await purchasePointAPI(purchase, pack);
      }
      setBusyId(undefined);
    }).catch(showRequestError);

  const onOpen = useEffectEvent(() => {
    void changed('purchase');
    track('_PointPurchaseOpen');
    void openStore().then(setStoreReady);
  });
  useEffect(() => onOpen(), []);

  const {
    value: packages,
    failure,
    reload,
  } = useLoaded(
    token,
    (token) => tavroRailsApi.pointPurchase.pointPurchaseList(token).then(resultOf),
    (error) => tell(failureText(error)),
  );

  const onReady = useEffectEvent(reportUnfinished);
  useEffect(() => {
    if (isStoreReady && packages) void onReady(packages);
  }, [isStoreReady, packages]);

  const onSale = isStoreReady === undefined ? undefined : packages;
  return { onSale, failure, reload, busyId, handlePurchase };
}
