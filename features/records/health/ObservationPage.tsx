import type { ReactNode } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { ChatHeaderTitle } from '@/ui/ChatHeaderTitle';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { AnswersPage } from '../AnswersPage';
import { useCheckLanguage } from '../useCheckLanguage';

interface Props {
  id?: number;
  title: string;
  /** The buttons below the answers */
  children: ReactNode;
}

/** The answers of one observation. */
export function ObservationPage({ id, title, children }: Props) {
  const { token } = useAuth().state;
  const language = useCheckLanguage();
  const answers = useLoaded(id, [], async (id) => {
    const { healthConditionCheck } = tavroRailsApi;
    const reply = await healthConditionCheck.getHealthConditionCheckDetails(token, id, language);
    return resultOf(reply).health_observation_answers_attributes;
  });
  return (
    <AnswersPage
      header={
        <ConsultationHeader close statusBarColor="gray9" backgroundColor="gray9">
          <ChatHeaderTitle color="primary">{title}</ChatHeaderTitle>
        </ConsultationHeader>
      }
      answers={answers}
    >
      {children}
    </AnswersPage>
  );
}
