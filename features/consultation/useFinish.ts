import { tavroRailsApi } from '@/api/rails';
import { bodyTempAnswer } from '@/app/consultation/checkAnswers';
import { openRoute, replaceTarget } from '@/app/navigation';
import { accepted, Refusal } from '@/app/reply';
import type { RouteTarget } from '@/app/routes';
import { useAuth } from '@/app/stores/auth';
import { useConsultation, type AnswerRecord } from '@/app/stores/consultation';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { isStressCheck, stressCheckRecord, type StressCheckType } from './stressCheck';
import type { Questionnaire } from './useQuestionnaire';

/** From this many questions without an answer on, the doctor has little to go by. */
const MANY_EMPTY_ANSWERS = 5;

const isEmpty = (answer?: AnswerRecord) =>
  !answer || (!answer.choices.length && answer.freeText === '' && !answer.images.length);

/** What the final button does: a consultation goes on to checkout, a check is sent from here. */
export function useFinish(questionnaire: Questionnaire | undefined) {
  const { state } = useConsultation();
  const { token } = useAuth().state;
  const { patient, selectedLanguage = '' } = state;
  const [isSending, run] = useBusy({
    screen: isStressCheck(questionnaire?.kind)
      ? 'MedicalRecord/StressCheckRecordList'
      : 'MedicalRecord/BodyTemperatureRecord',
    params: { patientId: patient?.id },
  });

  function openCheckout() {
    const proceed = () => openRoute('Consultation/PointCashier', {});
    if (state.answers.filter(isEmpty).length < MANY_EMPTY_ANSWERS) return proceed();
    showAlert(IMLocalized('txt_not_proper_information'), IMLocalized('txt_enter_information'), [
      { text: IMLocalized('txt_yes'), onPress: proceed },
      { text: IMLocalized('txt_consultation_back'), style: 'cancel' },
    ]);
  }

  async function sendStressCheck(
    type: StressCheckType,
    patientId: number,
    cards: number,
  ): Promise<RouteTarget> {
    // An answer to the last question stays in the store when the question is taken away.
    const answered = state.questions.slice(0, cards).filter((entry) => entry !== undefined);
    const record = stressCheckRecord(answered, type, selectedLanguage);
    if (!record.stress_check_answers_attributes.length) {
      throw new Refusal('Something went wrong, try again later..');
    }
    const reply = await tavroRailsApi.stressCheck.postStressCheck(token, patientId, record);
    const { results, message } = accepted(reply);
    if (!results) throw new Refusal(message);
    const { id, stress_check_language: lang, section_type: sectionType } = results;
    // A check without a grade waits for its result.
    return sectionType
      ? {
          screen: 'MedicalRecord/StressCheckRecord',
          params: { id, lang, sectionType, patientId, isJustSent: true },
        }
      : { screen: 'MedicalRecord/StressCheckRecordList', params: { patientId } };
  }

  async function sendTemperatureCheck(patientId: number): Promise<RouteTarget> {
    const organisationId = patient?.organization?.id;
    const reply = await tavroRailsApi.temperatures.postTemperature(token, patientId, {
      company_id: organisationId === 0 ? '' : organisationId,
      temp_answers_attributes: bodyTempAnswer(state.answers.filter((entry) => entry !== undefined)),
    });
    return {
      screen: 'MedicalRecord/BodyTemperatureResultScreen',
      params: { temperatureId: accepted(reply).result?.temp_id, patientId, screenName: 'QuestionScreen1' },
    };
  }

  const sendCheck = () =>
    run(
      async () => {
        if (!questionnaire || !patient) return;
        const { kind, shown } = questionnaire;
        return isStressCheck(kind)
          ? sendStressCheck(kind, patient.id, shown.length)
          : sendTemperatureCheck(patient.id);
      },
      (result) => {
        // In place of the whole flow: there is no way back into it.
        if (result) replaceTarget(result);
      },
    );

  const isCheck = isStressCheck(questionnaire?.kind) || questionnaire?.kind === 'BodyTemperatureCheck';
  return { isCheck, isSending, finish: isCheck ? sendCheck : openCheckout };
}
