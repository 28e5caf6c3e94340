import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { NotificationPage, UserNotification } from '@/api/rails/notifications';
import { load } from '@/app/load';
import { accepted } from '@/app/reply';
import { loadFailure, showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useMessageDispatch } from '@/app/stores/messages';
import { useChanged } from '@/app/useChanged';
import { tabs, trashType } from './texts';

/** Notices that the server sends at once */
const pageSize = 20;

/** One page of a tab or of the trash, as the newest load has brought it. */
export interface InboxView {
  type: number;
  page: number;
  rows: UserNotification[];
  nextPage: number;
  total: number;
  /** The places of its rows in the whole list */
  first: number;
  last: number;
}

/** Another view, or the same one again: at the user's wish, or since it may have changed. */
type Loading = 'change' | 'pull' | 'renew';

const pagesOf = (total: number) => Math.ceil(total / pageSize);

function viewOf(type: number, page: number, answer: NotificationPage, before?: InboxView): InboxView {
  const { results: rows = [], next_page, total_notifications: total = 0 } = answer;
  const start = pageSize * (page - 1);
  // A page beyond the last leaves the counter alone.
  const { first, last } = rows.length
    ? { first: start + 1, last: start + rows.length }
    : total && before
      ? before
      : { first: 0, last: 0 };
  return { type, page, rows, total: total || last, nextPage: next_page ?? 0, first, last };
}

/** The view that the inbox shows, and the ways to another one. Only the newest load counts. */
export function useInbox(onShow: (view: InboxView, how: Loading) => void) {
  const { token } = useAuth().state;
  const dispatch = useMessageDispatch();
  const [view, setView] = useState<InboxView>();
  const [loading, setLoading] = useState<Loading | undefined>('change');
  /** Something was done to its notices that it doesn't show yet. */
  const [isOutdated, setOutdated] = useState(false);
  const [failure, setFailure] = useState<string>();
  const newest = useRef(0);

  const open = async (type: number, page: number, how: Loading, before?: InboxView) => {
    const own = ++newest.current;
    const fetch = async (wanted: number) =>
      accepted(await tavroRailsApi.notifications.getNotificationList(token, { page: wanted, type }));
    setLoading(how);
    setFailure(undefined);
    try {
      let shownPage = page;
      let answer = await fetch(page);
      const pages = pagesOf(answer.total_notifications ?? 0);
      if (how !== 'change' && pages && page > pages && !answer.results?.length) {
        // The last notice of the last page has just gone.
        shownPage = pages;
        answer = await fetch(pages);
      }
      if (own !== newest.current) return;
      const shown = viewOf(type, shownPage, answer, before);
      setView(shown);
      // The home's bell isn't in sight.
      startTransition(() => dispatch({ type: 'INIT', messages: shown.rows }));
      onShow(shown, how);
      return shown;
    } catch (error) {
      if (own !== newest.current) return;
      if (before && how !== 'renew') showRequestError(error);
      setFailure(loadFailure(error));
    } finally {
      if (own === newest.current) {
        setLoading(undefined);
        setOutdated(false);
      }
    }
  };

  const again = (how: Loading) => open(view?.type ?? tabs[0].type, view?.page ?? 1, how, view);

  const onOpen = useEffectEvent(async () => {
    await open(tabs[0].type, 1, 'change');
  });
  useEffect(() => {
    load(onOpen);
    return () => {
      newest.current += 1;
    };
  }, []);

  useChanged(['notice'], (hasActed) => {
    // The view that is being loaded is new enough.
    if (loading === 'change') return;
    if (hasActed) setOutdated(true);
    return again('renew');
  });

  return {
    view,
    failure,
    isChanging: loading === 'change',
    /** The view no longer holds: nothing in it can be pressed. */
    isOutdated,
    isPulling: loading === 'pull',
    reload: () => again('pull'),
    openNewest: () => open(tabs[0].type, 1, 'change', view),
    /** Opens a tab or the trash from its start; what is shown already is left alone. */
    openType: (type: number) =>
      view?.type === type && view.page === 1 ? undefined : open(type, 1, 'change', view),
    previous: () =>
      view && open(view.type, Math.max(1, Math.min(view.page - 1, pagesOf(view.total))), 'change', view),
    next: () => view && open(view.type, view.page + 1, 'change', view),
    /** The same notice as the server has it now */
    latestOf: async (notice: UserNotification) =>
      (await again('renew'))?.rows.find(({ id }) => id === notice.id) ?? notice,
    markRead: (id: number) => {
      dispatch({ type: 'READ', id });
      setView(
        (shown) =>
          shown && {
            ...shown,
            rows: shown.rows.map((row) => (row.id === id ? { ...row, is_read: true } : row)),
          },
      );
    },
    isTrash: view?.type === trashType,
  };
}
