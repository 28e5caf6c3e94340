import { useEffect, useEffectEvent, useState } from 'react';
import { changed } from '@/api/client/changes';
import { SessionEnded, withinSession } from '@/api/client/SessionEnded';
import { tavroRailsApi } from '@/api/rails';
import type { PointHistoryDay, PointPackage } from '@/api/rails/points';
import type { EventKey } from '@/app/attributionEvents';
import { inJapan } from '@/app/helpers/japanTime';
import { oneAtATime } from '@/app/oneAtATime';
import { listOf, Refusal, resultOf } from '@/app/reply';
import { failureText } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { usePointDispatch } from '@/app/stores/points';
import { useBusy } from '@/app/useBusy';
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

async function finish(purchase: Purchase) {
  try {
    await purchases.finish(purchase);
  } catch {
    tell('何かがおかしい');
  }
}

/** What was known right before a purchase was reported */
interface Report {
  /** By the server's clock: a phone's may be wrong */
  at: string;
  /** The entries of the history that had added so many points; earlier versions of the app kept a list of them alone. */
  ids?: number[];
}

/**
 * The history words its moments for people: "2026年12月30日 7時31分", "2026/12/30 07:31 PM". One that doesn't begin with the
 * year tells none: "10:41", "令和8年12月30日".
 */
function momentOf(worded: string) {
  if (!/^\D*\d{4}/.test(worded)) return undefined;
  if (/\dT\d/.test(worded)) return inJapan(worded);
  const [year, month, day, hour = 0, minute = 0] = Array.from(worded.matchAll(/\d+/g), Number);
  const [half, afternoon] = /午前|am|(午後|pm)/i.exec(worded) ?? [];
  const hours = half ? (hour % 12) + (afternoon ? 12 : 0) : hour;
  return inJapan(`${year}-${month}-${day} ${hours}:${minute}`);
}

/**
 * Whether it was this report that added the points, though its answer got lost. The app gives one up after 20 s: what
 * came later was bought on another phone. Where the history doesn't tell, it was this one: answers get lost more often
 * than two phones buy the same.
 */
const isOf = ({ at, ids }: Report, { id, created_at }: PointHistoryDay['history'][number]) =>
  ids?.includes(id) === false && !momentOf(created_at)?.isAfter(inJapan(at).add(1, 'minute'));

/** The packages on sale, and the way to buy one; `whenBought` leads on from there. */
export function usePointSale(whenBought?: () => void) {
  const { token, authId } = useAuth().state;
  const account = buyerId(authId);
  const dispatch = usePointDispatch();
  const track = useOwnerEvent();
  const texts = useScreenTexts(saleTexts);
  const [, run] = useBusy();
  /** Not known until the store has answered */
  const [isStoreReady, setStoreReady] = useState<boolean>();
  /** The package that is being bought or reported. */
  const [busyId, setBusyId] = useState<number>();

  /** The entries of the history that have added so many points, and the server's time. */
  async function readAdditions({ point }: PointPackage) {
    const reply = await tavroRailsApi.pointPurchase.patientGetPointHistories(token);
    const additions = listOf(reply)
      .flatMap(({ history }) => history)
      .filter(({ referral_point }) => referral_point === point);
    return { at: new Date(reply.headers.date ?? Date.now()), additions };
  }

  /** Has the server add the points of a paid purchase, and gives whether it did; nothing where it had answered before. */
  async function purchasePointAPI(purchase: Purchase, pack: PointPackage) {
    /**
     * The device keeps here what was known before the last report of this purchase, and `true` once the server has
     * answered one. That stays for good: the store offers a purchase again that it could not finish, and Google's
     * doesn't say that it could not.
     */
    const key = `reportedPurchase ${purchase.id}`;
    const last = JSON.parse((await kv.get(key)) ?? 'null') as true | Report | null;
    if (last === true) return void (await finish(purchase));

    const known = await readAdditions(pack).catch((error) => {
      // Without the history the points are added all the same, unless an earlier report may have done so.
      if (last || error instanceof SessionEnded) throw error;
    });
    let isAdded = Boolean(last && known?.additions.some((addition) => isOf(last, addition)));
    if (isAdded) void changed('purchase');
    else {
      const report = known && { at: known.at, ids: known.additions.map(({ id }) => id) };
      if (report) await kv.set(key, JSON.stringify(report)).catch(() => {});
      const { data } = await tavroRailsApi.pointPurchase.postPointPurchase(token, {
        point_id: pack.id,
        ...(device.os === 'ios' && { receipt: purchase.receipt }),
      });
      isAdded = data?.status === 1;
      // The purchase waits in the store where the history is refused, too, since the session has ended, and where an
      // empty page came in place of an answer.
      if (!isAdded && (!known || data?.status === undefined)) throw new Refusal(data?.message);
      if (isAdded) dispatch({ type: 'ADD_POINTS', points: pack.point });
      else showAlert(data.message || IMLocalized('txt_server_title'));
    }
    await kv.set(key, 'true').catch(() => {});
    if (isAdded) tell('ポイント購入が完了しました');
    await finish(purchase);
    return isAdded;
  }

  /** One at a time on all screens. A purchase whose report fails stays unfinished in the store. */
  const inTurn = (task: () => Promise<void>) =>
    alone(() =>
      task()
        .catch((error) => {
          if (!(error instanceof SessionEnded)) tell(`${failureText(error)}\n\n${texts.creditedLater}`);
        })
        .finally(() => setBusyId(undefined)),
    );

  /** A purchase of another account is left to it: the points are that one's. */
  const isOwn = (purchase: Purchase) => !purchase.account || purchase.account === account;

  /** Paid purchases that the server has not heard of: their report failed, or the app was closed. */
  const unfinished = async () => (await purchases.unfinished().catch(() => [])).filter(isOwn);

  const reportUnfinished = (onSale: PointPackage[]) =>
    inTurn(async () => {
      let failure: unknown;
      for (const purchase of await unfinished()) {
        const pack = onSale.find((one) => productOf(one) === purchase.productId);
        if (!pack) {
          tell(texts.notOnSale);
          continue;
        }
        setBusyId(pack.id);
        // One that can't be reported holds up none of the others.
        await purchasePointAPI(purchase, pack).catch((error) => {
          if (error instanceof SessionEnded) throw error;
          failure ??= error;
        });
      }
      if (failure) throw failure;
    });

  async function buy(pack: PointPackage) {
    // Whoever touches it again after a failed report must not pay again.
    const paid = (await unfinished()).find(({ productId }) => productId === productOf(pack));
    const isAdded = paid && (await purchasePointAPI(paid, pack));
    if (isAdded !== undefined) return isAdded;
    // Where the store declines, it tells the user why.
    const purchase = await withinSession(purchases.buy(productOf(pack), account).catch(() => undefined));
    if (!purchase) return false;
    // An iPhone may answer with one that waits, in place of a new one.
    if (!isOwn(purchase)) {
      tell(texts.ofAnother);
      return false;
    }
    track(EventsbyPoints(pack.point));
    return purchasePointAPI(purchase, pack);
  }

  const handlePurchase = (pack: PointPackage) =>
    inTurn(async () => {
      track('_PointPurchaseButtonClick');
      if (!isStoreReady) return tell(NO_STORE);
      setBusyId(pack.id);
      // Nothing is left to do but to wait until this screen is in sight.
      if (await buy(pack)) void run(() => Promise.resolve(), whenBought);
    });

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
    [],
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
