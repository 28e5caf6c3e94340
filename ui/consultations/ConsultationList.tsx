import type { ReactElement } from 'react';
import type { ConsultationDetail } from '@/api/rails/consultationDetail';
import type { useConsultations } from '@/app/consultation/useConsultations';
import { PagedList } from '@/ui/PagedList';

interface Props {
  list: ReturnType<typeof useConsultations>;
  /** Scrolls with the rows. */
  heading: ReactElement;
  renderRow: (record: ConsultationDetail) => ReactElement;
}

/** Past consultations, page by page. */
export function ConsultationList({ list, heading, renderRow }: Props) {
  return (
    <PagedList
      pages={list}
      empty="相談の記録がありません。"
      onEndReachedThreshold={0.2}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={heading}
    />
  );
}
