import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { load } from './load';
import { loadFailure } from './showRequestError';
import type { LoadPhase } from './useLoaded';

/** A page of a server that tells which one follows: 0 after the last. Elsewhere an empty page is the last. */
interface Page<Row> {
  rows: Row[];
  next_page?: number;
}

interface Held<Row> {
  subject?: string;
  /** None until the first page is there. */
  pages?: Page<Row>[];
}

/**
 * The rows of a paged list. `loadMore`, for the end of the list, asks for the next page unless one is on its way, has
 * failed or was the last; `retry` asks for the failed one again. `reload` begins anew, and the rows stay meanwhile.
 * Another `subject`, compared by its content, is another list; an undefined one asks nothing.
 */
export function usePages<Subject, Row>(
  subject: Subject | undefined,
  /** The first page is 1. */
  ask: (subject: Subject, page: number) => Promise<Row[] | Page<Row>>,
  /** Where the screen tells a failure otherwise than by `<Loading failure>`. */
  onFail?: (error: unknown) => void,
) {
  const key = subject === undefined ? undefined : JSON.stringify(subject);
  const [held, setHeld] = useState<Held<Row>>({});
  const [phase, setPhase] = useState<LoadPhase>({ is: 'loading' });
  const [wanted, setWanted] = useState<{ subject?: string; page: number }>({ page: 1 });
  const askPage = useEffectEvent(async (page: number) => {
    const reply = await ask(subject as Subject, page);
    return Array.isArray(reply) ? { rows: reply } : reply;
  });
  const tell = useEffectEvent((error: unknown) => onFail?.(error));

  useEffect(() => {
    if (key === undefined) return;
    const page = wanted.subject === key ? wanted.page : 1;
    return load(async (whileWanted) => {
      setPhase({ subject: key, is: 'loading' });
      try {
        const reply = await whileWanted(askPage(page));
        setHeld(({ pages = [] }) => ({ subject: key, pages: [...pages.slice(0, page - 1), reply] }));
        setPhase({ subject: key, is: 'done' });
      } catch (error) {
        setPhase({ subject: key, is: 'failed', failure: loadFailure(error) });
        tell(error);
        throw error;
      }
    });
  }, [key, wanted]);

  const isCurrent = (subject?: string) => key === undefined || subject === key;
  const pages = isCurrent(held.subject) ? held.pages : undefined;
  const last = pages?.at(-1);
  const hasMore = !last || (last.rows.length > 0 && last.next_page !== 0);
  const loadMore = () => {
    if (phase.is !== 'done' || phase.subject !== key || !pages || !hasMore) return;
    const page = pages.length + 1;
    // A list may report its end more than once.
    setWanted((before) => (before.subject === key && before.page === page ? before : { subject: key, page }));
  };
  return {
    rows: pages?.flatMap(({ rows }) => rows),
    isLoading: key !== undefined && (phase.subject !== key || phase.is === 'loading'),
    /** Why the last page failed, in the server's words where it gave any */
    failure: isCurrent(phase.subject) ? phase.failure : undefined,
    hasMore,
    loadMore,
    retry: useCallback(() => setWanted((before) => ({ ...before })), []),
    reload: useCallback(() => setWanted({ page: 1 }), []),
  };
}
