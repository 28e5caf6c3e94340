import { useRef } from 'react';
import type { Change } from '@/api/client/changes';
import { Refusal } from './reply';
import { useChanged } from './useChanged';
import { useLoaded } from './useLoaded';

/** A page of a server that tells which one follows: 0 after the last. Elsewhere an empty page is the last. */
interface Page<Row> {
  rows: Row[];
  next_page?: number;
}

const isLast = (page?: Page<unknown>) => page !== undefined && (!page.rows.length || page.next_page === 0);

/**
 * The rows of a paged list, loaded as `useLoaded` does. `loadMore`, for the end of the list, asks for the next page
 * unless one is on its way, has failed or was the last; `retry` asks for the failed one again. `reload` asks for all
 * that are held.
 */
export function usePages<Subject, Row>(
  subject: Subject | undefined,
  changes: readonly Change[],
  /** The first page is 1. */
  ask: (subject: Subject, page: number) => Promise<Row[] | Page<Row>>,
  onFail?: (error: unknown) => void,
) {
  /** What is on its way, or has failed. A list may call again before it is drawn anew. */
  const asked = useRef<'next' | 'all'>(undefined);
  const { value, isLoading, failure, reload } = useLoaded(
    subject,
    // `reloadAll` sees to them: where a further page has just failed, `reload` would go on with that one alone.
    [],
    async (subject, whileWanted, held: Page<Row>[] = []) => {
      const pages = asked.current === 'next' ? [...held] : [];
      asked.current ??= 'all';
      do {
        const reply = await whileWanted(ask(subject, pages.length + 1)).catch((error) => {
          // `useLoaded` drops what is refused; the pages before this one aren't.
          if (error instanceof Refusal) error.isPartial = pages.length > 0;
          throw error;
        });
        pages.push(Array.isArray(reply) ? { rows: reply } : reply);
      } while (pages.length < held.length && !isLast(pages.at(-1)));
      asked.current = undefined;
      return pages;
    },
    onFail,
  );
  const reloadAll = (isOutdated?: true) => {
    asked.current = 'all';
    return reload(isOutdated);
  };
  useChanged(changes, reloadAll);
  const hasMore = !isLast(value?.at(-1));
  return {
    rows: value?.flatMap(({ rows }) => rows),
    isLoading,
    /** Why the last page failed, in the server's words where it gave any */
    failure,
    hasMore,
    loadMore() {
      if (!value || !hasMore || asked.current) return;
      asked.current = 'next';
      void reload();
    },
    retry() {
      void reload();
    },
    reload: reloadAll,
  };
}
