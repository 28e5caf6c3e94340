import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { goBack, replaceRoute } from '@/app/navigation';
import { accepted, Refusal, resultOf } from '@/app/reply';
import type { RouteParams } from '@/app/routes';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { askedLanguage } from '@/i18n/language';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import type { Answer } from '@/ui/answers/useChatAnswer';
import { useNotebookApart } from '../useNotebook';
import { askedQuestions, changedRows, entriesOf } from './interview';
import { optionLabels } from './texts';

/** Asks the questions of a check one by one, or again with their recorded answers, and sends what was given. */
export function useInterview(params: RouteParams<'Vaccine/VaccineChatbot'>) {
  const { vaccination_frequency, vaccination_regular_check_id } = params;
  const recorded = params.vaccinated_medical_interviews_details;
  const { token } = useAuth().state;
  const { no } = useScreenTexts(optionLabels);
  const [isSending, run] = useBusy(useNotebookApart());
  /** The answers that count, in the order of the questions */
  const [given, setGiven] = useState<readonly Answer[]>([]);
  /** The place of the question that waits for its answer */
  const [step, setStep] = useState(0);

  const { value: loaded, ...loading } = useLoaded(
    token && !recorded ? { token, vaccination_frequency } : undefined,
    [],
    async ({ token, vaccination_frequency }) => {
      const app_language_id = askedLanguage();
      const query = { app_language_id, vaccination_frequency };
      const reply = await tavroRailsApi.vaccine.getVaccineInterviewQuestion(token, query);
      const list = resultOf(reply);
      if (!list.length) throw new Refusal(reply.data.message);
      return list;
    },
  );
  const questions = recorded ?? loaded;
  const asked = questions && askedQuestions(questions, given, no);

  const answer = (place: number, answered: Answer) => {
    setGiven([...given.slice(0, place), answered]);
    setStep(place + 1);
  };
  const reopen = (place: number) => {
    // The question after it goes, with its answer; this one's counts until it is changed.
    setGiven(given.slice(0, place + 1));
    setStep(place);
  };

  const leave = () =>
    recorded ? goBack() : replaceRoute('Vaccine/VaccineResultAdvice', { vaccination_regular_check_id });
  const send = () =>
    run(async () => {
      if (!questions || !asked) return;
      const entries = entriesOf(questions, asked, given);
      const app_language_id = askedLanguage();
      const body = { app_language_id, vaccination_regular_check_id };
      const { getVaccinationInterviewResult, postVaccineChatbot, putVaccineChatbot } = tavroRailsApi.vaccine;
      if (!recorded) {
        accepted(await postVaccineChatbot(token, { ...body, vaccinated_medical_interviews: entries }));
        return;
      }
      // A save whose answer got lost has stored rows, too.
      const latest = resultOf(await getVaccinationInterviewResult(token, body));
      const rows = changedRows(latest.vaccinated_medical_interviews_details ?? recorded, entries);
      accepted(await putVaccineChatbot(token, { ...body, vaccinated_medical_interviews: rows }));
    }, leave);

  return { asked, loading, given, step, answer, reopen, isSending, send };
}
