import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { usePages } from '@/app/usePages';
import { Loading } from './Loading';
import { PageList, type PageListProps } from './PageList';
import { ThemedText } from './ThemedText';

/** What the list sets itself */
type Own = 'data' | 'keyExtractor' | 'onEndReached' | 'onScroll' | 'onLayout' | 'onContentSizeChange';

interface Props<Row> extends Omit<PageListProps<Row>, Own> {
  pages: Pick<
    ReturnType<typeof usePages<unknown, Row>>,
    'rows' | 'isLoading' | 'failure' | 'loadMore' | 'retry'
  >;
  /** Told once the server has said that there is nothing. */
  empty?: string;
}

/** A list draws its rows a few at a time: after this pause, ms, it is as high as it gets. */
const ROWS_DRAWN = 300;

/** The rows of `usePages`: the end of the list asks for more of them, and tells when they didn't come. */
export function PagedList<Row extends { id: number }>({ pages, empty, ...listProps }: Props<Row>) {
  const { rows, isLoading, failure, loadMore, retry } = pages;
  // What came to the top between two pages moves the last rows on to the next page, where they come once more.
  const data = rows && [...new Map(rows.map((row) => [row.id, row])).values()];
  const isWaiting = !rows || isLoading || failure;
  const [listHeight, setListHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  // The end of a list that doesn't fill its place is never reached by scrolling.
  const isLow = contentHeight < listHeight && !isWaiting;
  const fill = useEffectEvent(loadMore);
  useEffect(() => {
    if (!isLow) return;
    const timer = setTimeout(() => fill(), ROWS_DRAWN);
    return () => clearTimeout(timer);
  }, [isLow, contentHeight, rows?.length]);

  return (
    <PageList
      onEndReachedThreshold={0.1}
      ListEmptyComponent={
        empty && !isWaiting ? (
          <ThemedText weight="bold" color="gray4" align="center" style={styles.empty}>
            {empty}
          </ThemedText>
        ) : undefined
      }
      ListFooterComponent={isWaiting ? <Loading failure={failure} reload={retry} /> : undefined}
      {...listProps}
      data={data}
      keyExtractor={({ id }) => String(id)}
      onEndReached={loadMore}
      // The list tells of its end only where it knows by then that its last row is drawn: a slow phone often learns it
      // after the finger has arrived, and the rest never came.
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        if (contentOffset.y + layoutMeasurement.height >= contentSize.height - 1) loadMore();
      }}
      onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_, content) => setContentHeight(content)}
    />
  );
}

const styles = StyleSheet.create({ empty: { marginVertical: 48 } });
