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
  /** They have been changed since. */
  isOutdated?: true;
}

/** The pages to ask for: the next one, or those that are held once more. */
interface Wanted {
  subject?: string;
  first: number;
  last: number;
}

const endsWith = (page: { rows: unknown[]; next_page?: number }) => !page.rows.length || page.next_page === 0;

/**
 * The rows of a paged list. `loadMore`, for the end of the list, asks for the next page unless one is on its way, has
 * failed or was the last; `retry` asks for the failed one again. `reload` asks for all that are held: the rows stay
 * meanwhile, and after a failure unless they are known to be outdated. Another `subject`, compared by its content, is
 * another list; an undefined one asks nothing.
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
  const [wanted, setWanted] = useState<Wanted>({ first: 1, last: 1 });
  const askPage = useEffectEvent(async (page: number) => {
    const reply = await ask(subject as Subject, page);
    return Array.isArray(reply) ? { rows: reply } : reply;
  });
  const tell = useEffectEvent((error: unknown) => onFail?.(error));

  useEffect(() => {
    if (key === undefined) return;
    const { first, last } = wanted.subject === key ? wanted : { first: 1, last: 1 };
    return load(async (whileWanted) => {
      setPhase({ subject: key, is: 'loading' });
      try {
        const replies = [await whileWanted(askPage(first))];
        while (first + replies.length <= last && !endsWith(replies.at(-1)!)) {
          replies.push(await whileWanted(askPage(first + replies.length)));
        }
        setHeld(({ pages = [] }) => ({ subject: key, pages: [...pages.slice(0, first - 1), ...replies] }));
        setPhase({ subject: key, is: 'done' });
      } catch (error) {
        setHeld((before) => (before.isOutdated ? {} : before));
        setPhase({ subject: key, is: 'failed', failure: loadFailure(error) });
        tell(error);
        throw error;
      }
    });
  }, [key, wanted]);

  const isCurrent = (subject?: string) => key === undefined || subject === key;
  const pages = isCurrent(held.subject) ? held.pages : undefined;
  const end = pages?.at(-1);
  const hasMore = !end || !endsWith(end);
  const loadMore = () => {
    if (phase.is !== 'done' || phase.subject !== key || !pages || !hasMore) return;
    const page = pages.length + 1;
    // A list may report its end more than once.
    setWanted((before) =>
      before.subject === key && before.first === page ? before : { subject: key, first: page, last: page },
    );
  };
  return {
    rows: pages?.flatMap(({ rows }) => rows),
    isLoading: key !== undefined && (phase.subject !== key || phase.is === 'loading'),
    /** Why the last page failed, in the server's words where it gave any */
    failure: isCurrent(phase.subject) ? phase.failure : undefined,
    hasMore,
    loadMore,
    retry: useCallback(() => setWanted((before) => ({ ...before })), []),
    reload: useCallback((isOutdated?: true) => {
      if (isOutdated) setHeld((before) => ({ ...before, isOutdated }));
      setWanted(({ subject, last }) => ({ subject, first: 1, last }));
    }, []),
  };
}
