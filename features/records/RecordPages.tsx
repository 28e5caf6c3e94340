import { useEffect, type ReactElement } from 'react';
import type { usePages } from '@/app/usePages';
import { showAlert } from '@/platform/alert';
import { BarePageList } from '@/ui/BarePageList';
import { Loading } from '@/ui/Loading';

interface Props<Row> {
  pages: ReturnType<typeof usePages<unknown, Row>>;
  /** Told when there is no record at all. */
  empty: string;
  heading?: ReactElement;
  renderRow: (row: Row) => ReactElement;
}

/** All the records of one member, page by page. */
export function RecordPages<Row extends { id: number }>({ pages, empty, heading, renderRow }: Props<Row>) {
  const { rows, isLoading, hasFailed, loadMore, retry } = pages;
  const isEmpty = rows?.length === 0;
  useEffect(() => {
    if (isEmpty) showAlert(empty);
  }, [isEmpty, empty]);

  return (
    <BarePageList
      data={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={heading}
      ListFooterComponent={
        !rows || isLoading || hasFailed ? <Loading hasFailed={hasFailed} reload={retry} /> : undefined
      }
      onEndReached={loadMore}
      onEndReachedThreshold={0.01}
    />
  );
}
