import { Hono } from 'hono';
import type { Env } from './env';
import { bodyOf, ok, plain, refuse } from './envelope';
import { inJapan } from './japanTime';
import type { Account } from './seeds/accounts';
import { pointPackages } from './seeds/points';
import { signedIn } from './session';

export const points = new Hono<Env>()
  .get('/point_lists', signedIn, (c) => plain(c, pointPackages))
  .post('/point_purchases/point_purchase_iap', signedIn, async (c) => {
    const { point_id } = await bodyOf<{ point_id: number }>(c);
    const bought = pointPackages.find(({ id }) => id === point_id);
    if (!bought) return refuse(c, 'ポイントの購入を確認できませんでした。');
    movePoints(c.var.account, bought.point, 'ポイント購入');
    return ok(c, {}, { total_points: balanceOf(c.var.account) });
  })
  .get('/user_referrals/point_histories', signedIn, (c) => {
    const days = new Map<string, object[]>();
    c.var.account.pointMoves.forEach(({ at, points: referral_point, text: referral_text }, index) => {
      const { date, dateTime } = inJapan(at);
      // Worded for people
      const created_at = dateTime.replace(/(\d+)\/(\d+)\/(\d+)/, '$1年$2月$3日');
      const entry = { id: index + 1, created_at, referral_point, referral_text };
      days.set(date, [entry, ...(days.get(date) ?? [])]);
    });
    return plain(c, Array.from(days, ([date, history]) => ({ date, history })).reverse());
  });

export function balanceOf({ pointMoves }: Account) {
  return pointMoves.reduce((sum, { points: moved }) => sum + moved, 0);
}

export function movePoints(account: Account, moved: number, text: string) {
  account.pointMoves.push({ at: new Date(), points: moved, text });
}
