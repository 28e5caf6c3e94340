import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { load } from './load';

interface Held<Row> {
  subject?: string;
  /** None until the first page is there. */
  pages?: Row[][];
}

/**
 * The rows of a paged list: `loadMore`, for the end of the list, asks for the next page unless one is on its way, has
 * failed or was empty. `retry` asks for the failed one again, `reload` for the list from its start; the rows stay
 * meanwhile. Another `subject`, compared by its content, begins another list; an undefined one asks nothing.
 */
export function usePages<Subject, Row>(
  subject: Subject | undefined,
  /** The first page is 1. */
  ask: (subject: Subject, page: number) => Promise<Row[]>,
) {
  const key = subject === undefined ? undefined : JSON.stringify(subject);
  const [{ subject: heldKey, pages }, setHeld] = useState<Held<Row>>({});
  const [phase, setPhase] = useState<'loading' | 'failed' | 'done'>('loading');
  const [wanted, setWanted] = useState<{ subject?: string; page: number }>({ page: 1 });
  const askPage = useEffectEvent((page: number) => ask(subject as Subject, page));

  useEffect(() => {
    if (key === undefined) return;
    const page = wanted.subject === key ? wanted.page : 1;
    return load(async (whileWanted) => {
      setPhase('loading');
      try {
        const rows = await whileWanted(askPage(page));
        setHeld(({ pages = [] }) => ({ subject: key, pages: [...pages.slice(0, page - 1), rows] }));
        setPhase('done');
      } catch (error) {
        setHeld((before) => (before.subject === key ? before : {}));
        setPhase('failed');
        throw error;
      }
    });
  }, [key, wanted]);

  const loadMore = () => {
    if (phase !== 'done' || heldKey !== key || !pages?.at(-1)?.length) return;
    const page = pages.length + 1;
    // A list may report its end more than once.
    setWanted((before) => (before.subject === key && before.page === page ? before : { subject: key, page }));
  };
  return {
    rows: pages?.flat(),
    isLoading: key !== undefined && phase === 'loading',
    hasFailed: phase === 'failed',
    loadMore,
    retry: useCallback(() => setWanted((before) => ({ ...before })), []),
    reload: useCallback(() => setWanted({ page: 1 }), []),
  };
}
