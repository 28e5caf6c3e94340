import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { goBack, openRoute, replaceRoute, returnToRoute, type ScreenProps } from '@/app/navigation';
import { answerOf, Refusal } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import type { DiseaseType } from '@/app/stores/consultation';
import { usePatients } from '@/app/stores/patients';
import { useSchoolChecks } from '@/app/stores/schoolChecks';
import { useLoaded } from '@/app/useLoaded';
import { knownLanguage } from '@/i18n/language';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { GradientButton } from '@/ui/GradientButton';
import { listedPatients } from '@/ui/members/listedPatients';
import { TitleHeader } from '@/ui/TitleHeader';
import { AnswersPage } from '../AnswersPage';
import { sharedTexts } from '../texts';
import { contactTexts } from './texts';

/** One contact with the school or company, just sent or from the records. */
export function HealthCheckResultScreen({ route }: ScreenProps<'MedicalRecord/HealthCheckResultScreen'>) {
  const {
    temperatureId: id,
    patientId,
    screenName,
    isShowFuri = false,
    diseaseType = 'StudentCheck',
  } = route.params;
  const texts = useScreenTexts(contactTexts);
  const shared = useScreenTexts(sharedTexts);
  const { token } = useAuth().state;
  const nextCheck = useNextCheck(diseaseType, patientId);
  const answers = useLoaded(id && patientId ? { id, patientId } : undefined, async ({ id, patientId }) => {
    const language = knownLanguage() || 'jp';
    const { schoolHealthCheck } = tavroRailsApi;
    const { answer, message } = answerOf(
      await schoolHealthCheck.getHealthCheckDetail(token, patientId, id, language),
    );
    if (!answer?.answers) throw new Refusal(message);
    return answer.answers.map(({ question_text, question_type, value, comment }) => {
      const unit = question_type === 'temperature_selection' && !comment ? '℃' : '';
      return { question: question_text, answer: `${value ?? ''}${unit}`, additional_comment: comment };
    });
  });
  const wasJustSent = screenName === 'QuestionScreen1';

  return (
    <AnswersPage
      header={
        <TitleHeader
          back={() =>
            wasJustSent ? returnToRoute('MedicalRecord/HealthCheckRecord', { patientId }) : goBack()
          }
          isShowFuri={isShowFuri}
        >
          {texts.detail}
        </TitleHeader>
      }
      answers={answers}
      isShowFuri={isShowFuri}
    >
      <GradientButton size="l" isShowFuri={isShowFuri} onPress={() => openRoute('Tab/HomeTab')}>
        {shared.toHome}
      </GradientButton>
      {nextCheck && (
        <GradientButton
          size="l"
          color="white"
          isShowFuri={isShowFuri}
          onPress={() => replaceRoute('Consultation', { diseaseType: nextCheck })}
        >
          {texts.addAnother}
        </GradientButton>
      )}
    </AnswersPage>
  );
}

/** The check that this screen belongs to, if the member's organisation took it when the screen opened. */
function useNextCheck(diseaseType: DiseaseType, patientId?: number) {
  const { operationSettings } = useSchoolChecks().state;
  const { patients } = usePatients().state;
  const [check] = useState(() => {
    const member = patients.filter(({ id }) => id === patientId);
    return listedPatients(member, diseaseType, operationSettings).length ? diseaseType : undefined;
  });
  return check;
}
