import { useEffect, type ReactElement } from 'react';
import type { usePages } from '@/app/usePages';
import { showAlert } from '@/platform/alert';
import { PagedList } from '@/ui/PagedList';

interface Props<Row> {
  pages: ReturnType<typeof usePages<unknown, Row>>;
  /** Told when there is no record at all. */
  empty: string;
  heading?: ReactElement;
  renderRow: (row: Row) => ReactElement;
}

/** All the records of one member, page by page. */
export function RecordPages<Row extends { id: number }>({ pages, empty, heading, renderRow }: Props<Row>) {
  const isEmpty = pages.rows?.length === 0;
  useEffect(() => {
    if (isEmpty) showAlert(empty);
  }, [isEmpty, empty]);

  return <PagedList pages={pages} renderItem={({ item }) => renderRow(item)} ListHeaderComponent={heading} />;
}
