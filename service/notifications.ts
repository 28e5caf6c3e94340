import { Hono, type Context } from 'hono';
import type { Env } from './env';
import { bodyOf, ok, plain, refuse, reply, unlessEmpty } from './envelope';
import {
  couponNotices,
  documentNotices,
  mentalCheckRequests,
  seedNotices,
  specialTerms,
  type Notice,
} from './seeds/notices';
import { signedIn, type SignedIn } from './session';
import { remember } from './state';

const pageSize = 20;

const noticesIn = remember(seedNotices);
const interviewAnswersIn = remember((): object[] => []);

/** What each tab of the inbox shows, by its number; every other number stands for all that isn't in the trash. */
const tabs: Record<string, (notice: Notice) => boolean> = {
  2: ({ notifyable_type }) => ['CompaniesUser', 'TemperatureDocument'].includes(notifyable_type),
  3: ({ notifyable_type }) => notifyable_type === 'AttendBodyTemperatureBot',
  4: ({ is_lock }) => is_lock,
};
const trash = '5';

const own = (c: Context<SignedIn>) =>
  noticesIn(c.var.state).filter(({ accountId }) => accountId === c.var.account.id);

const drop = (c: Context<SignedIn>, isDropped: (notice: Notice) => boolean) => {
  const all = noticesIn(c.var.state);
  const gone = own(c).filter(isDropped);
  for (const notice of gone) all.splice(all.indexOf(notice), 1);
  return ok(c);
};

/** Changes the notices that a request names, unless one of them may not be changed so. */
const change =
  (update: Partial<Notice>, refusal?: (notice: Notice) => boolean) => async (c: Context<SignedIn>) => {
    const { notification_id = [] } = await bodyOf<{ notification_id: (number | string)[] }>(c);
    const named = own(c).filter(({ id }) => notification_id.map(Number).includes(id));
    if (refusal && named.some(refusal)) return refuse(c, '保護されたメッセージは移動できません。');
    for (const notice of named) Object.assign(notice, update);
    return ok(c);
  };

const detail = (records: Record<number, object>) => (c: Context<SignedIn>) => {
  const found = records[Number(c.req.param('id') ?? c.req.query('id'))];
  return found ? ok(c, found) : refuse(c, 'お知らせが見つかりませんでした。');
};

const document = (c: Context<SignedIn>) => {
  const id = Number(c.req.param('id') ?? c.req.query('id'));
  const found = documentNotices[id];
  const row = own(c).find(({ notifyable_id }) => notifyable_id === id);
  return found ? ok(c, { date: row?.created_at, ...found }) : refuse(c, 'お知らせが見つかりませんでした。');
};

export const notifications = new Hono<Env>()
  .get('/user_notifications', signedIn, (c) => {
    const { page = '1', type = '1' } = c.req.query();
    const start = (Number(page) - 1) * pageSize;
    const wanted = tabs[type] ?? (() => true);
    const listed = own(c).filter(
      (notice) => notice.is_deleted === (type === trash) && (type === trash || wanted(notice)),
    );
    const results = listed.slice(start, start + pageSize).map(({ accountId, ...shown }) => shown);
    const next_page = start + pageSize < listed.length ? Number(page) + 1 : 0;
    return reply(c, {
      status: 1,
      results: unlessEmpty(results),
      next_page,
      total_notifications: listed.length,
    });
  })
  .post('/user_notifications_multiple_read', signedIn, change({ is_read: true }))
  .post(
    '/user_notifications_multiple_delete',
    signedIn,
    change({ is_deleted: true }, ({ is_lock }) => is_lock),
  )
  .post('/user_notifications_revert_multiple_delete', signedIn, change({ is_deleted: false }))
  .post('/user_notifications/destroy_all_deleted', signedIn, (c) => drop(c, ({ is_deleted }) => is_deleted))
  .post('/user_notifications/update_lock', signedIn, async (c) => {
    const { id, is_lock } = await bodyOf<{ id: number; is_lock: boolean }>(c);
    const notice = own(c).find((one) => one.id === Number(id));
    if (!notice) return refuse(c, 'お知らせが見つかりませんでした。');
    notice.is_lock = is_lock === true;
    return ok(c);
  })
  .delete('/user_notifications/:ids', signedIn, (c) => {
    const ids = c.req.param('ids').split(',').map(Number);
    return drop(c, ({ id }) => ids.includes(id));
  })
  .get('/user_messages', signedIn, document)
  .get('/user_messages/super_city', signedIn, document)
  .get('/private_doctor_notification/:id', signedIn, document)
  .get('/user_messages/mental_check', signedIn, detail(mentalCheckRequests))
  .get('/special_terms', signedIn, detail(specialTerms))
  .get('/coupons/:id', signedIn, detail(couponNotices))
  .post('/user_answers', signedIn, async (c) => {
    interviewAnswersIn(c.var.state).push(await bodyOf(c));
    return plain(c);
  });
