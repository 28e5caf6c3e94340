import dayjs from 'dayjs';
import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useQuestionnaires } from '@/app/stores/questionnaire';
import { useLoaded } from '@/app/useLoaded';

const PAGE_SIZE = 10;

/** The questionnaires of one member, or of the whole account, page by page. The page on show stands in the store. */
export function useQuestionnaireList(patient?: PatientModel) {
  const { token } = useAuth().state;
  const owner = usePatients().state.patients.at(0);
  const { state, dispatch } = useQuestionnaires();
  const [page, setPage] = useState(1);
  // On a tablet that a company shares, nobody sees what colleagues are asked.
  const isHidden = owner?.organization?.company_ipad_user === true && !patient;

  const { value: total = 0, ...loading } = useLoaded(
    token ? { token, patientId: patient?.id, page, isHidden } : undefined,
    async (subject, whileWanted) => {
      dispatch({ type: 'UPDATE_QUESTIONNAIRES', questionnaires: [] });
      if (subject.isHidden) return 0;
      const reply = await whileWanted(
        tavroRailsApi.questionnaire.getQuestionnaireList(
          subject.token,
          subject.patientId,
          subject.page,
          PAGE_SIZE,
        ),
      );
      const { questionnaires, total: all } = resultOf(reply);
      if (!questionnaires.length) {
        setPage(1);
        return 0;
      }
      dispatch({
        type: 'UPDATE_QUESTIONNAIRES',
        questionnaires: questionnaires.filter(({ time }) => !dayjs(time).isAfter(dayjs())),
      });
      return all;
    },
  );

  const shown = state.questionnaires.length;
  const first = shown ? PAGE_SIZE * (page - 1) + 1 : 0;
  return {
    questionnaires: state.questionnaires,
    loading,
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
