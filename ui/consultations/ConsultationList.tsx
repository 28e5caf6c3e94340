import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import type { ConsultationDetail } from '@/api/rails/consultationDetail';
import type { useConsultations } from '@/app/consultation/useConsultations';
import { BarePageList } from '@/ui/BarePageList';
import { Loading } from '@/ui/Loading';
import { PageList } from '@/ui/PageList';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  list: ReturnType<typeof useConsultations>;
  /** A floating bar covers the top of the list, and not one that takes its own place. */
  header?: boolean;
  /** Scrolls with the rows. */
  heading: ReactElement;
  renderRow: (record: ConsultationDetail) => ReactElement;
}

/** Past consultations, page by page. */
export function ConsultationList({ list, header, heading, renderRow }: Props) {
  const { rows, isLoading, hasFailed, loadMore, retry } = list;
  const List = header ? PageList : BarePageList;
  return (
    <List
      header={header}
      data={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={heading}
      ListEmptyComponent={
        rows && (
          <ThemedText weight="bold" color="gray4" align="center" style={styles.empty}>
            相談の記録がありません。
          </ThemedText>
        )
      }
      ListFooterComponent={
        !rows || isLoading || hasFailed ? <Loading hasFailed={hasFailed} reload={retry} /> : undefined
      }
      onEndReached={loadMore}
      onEndReachedThreshold={0.2}
    />
  );
}

const styles = StyleSheet.create({ empty: { marginVertical: 48 } });
