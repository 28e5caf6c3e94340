import dayjs from 'dayjs';
import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { useRecordsOf } from '@/app/useSharedTablet';

const PAGE_SIZE = 10;

/** The questionnaires of one member, or of the whole account, page by page. */
export function useQuestionnaireList(patient?: PatientModel) {
  const { token } = useAuth().state;
  const records = useRecordsOf(patient?.id);
  const [page, setPage] = useState(1);

  const { latest: value, ...loading } = useLoaded(
    records && { ...records, page },
    ['check'],
    async ({ patientId, isHidden, page }) => {
      if (isHidden) return { rows: [], total: 0 };
      const { questionnaires = [], total } = resultOf(
        await tavroRailsApi.questionnaire.getQuestionnaireList(token, patientId, page, PAGE_SIZE),
      );
      if (!questionnaires.length) {
        setPage(1);
        return { rows: [], total: 0 };
      }
      return { rows: questionnaires.filter(({ time }) => !dayjs(time).isAfter(dayjs())), total };
    },
  );

  const { rows: questionnaires, total } = value ?? { rows: [], total: 0 };
  const shown = questionnaires.length;
  const first = shown ? PAGE_SIZE * (page - 1) + 1 : 0;
  return {
    questionnaires,
    /** None while they can be seen, though they may be asked for anew */
    loading: value ? undefined : loading,
    range: { first, last: shown ? first - 1 + shown : 0, total },
    showPrevious: page > 1 ? () => setPage(pageBefore(page, total)) : undefined,
    showNext: total > PAGE_SIZE * page ? () => setPage(page + 1) : undefined,
  };
}

/** Another member may have fewer pages than the one before. */
function pageBefore(page: number, total: number) {
  const pages = Math.ceil(total / PAGE_SIZE);
  return Math.max(1, (page > pages ? pages : page) - 1);
}
