import type { ReactNode } from 'react';
import type { TestHealthCheckAnswer } from '@/api/rails/checkPCR';
import { AnswerCard } from '@/ui/answers/AnswerCard';
import { QuestionRow } from '@/ui/answers/QuestionRow';
import type { ShownQuestion } from './useQuestionPCR';

export interface CheckAnswerProps {
  question: ShownQuestion;
  /** The answer can be changed; a mark on it says otherwise. */
  showEdit: boolean;
  /** Told each confirmed answer. */
  changeSelected: (answer: TestHealthCheckAnswer) => void;
  onReopen: () => void;
}

interface Props extends CheckAnswerProps {
  canAnswer?: boolean;
  /** Something was typed that the large button takes along. */
  isDraft?: boolean;
  /** What the card's own controls say */
  answer: Omit<TestHealthCheckAnswer, 'question_id' | 'question_number'>;
  children: ReactNode;
}

/** Whether the controls of a question take input. */
export const isAnswering = ({ answer, isReopened }: ShownQuestion) => !answer || isReopened === true;

/**
 * A question with its answer, whose controls stay in sight once it is confirmed. Each card holds what stands on it by
 * itself: a change to the question before takes its answer away, but not what was typed.
 */
export function CheckCard({
  question,
  showEdit,
  changeSelected,
  onReopen,
  canAnswer = true,
  isDraft,
  answer,
  children,
}: Props) {
  return (
    <>
      <QuestionRow>{question.question_text}</QuestionRow>
      <AnswerCard
        look={isAnswering(question) ? 'open' : 'answered'}
        canAnswer={canAnswer}
        isDraft={isDraft}
        onAnswer={() =>
          changeSelected({ question_id: question.id, question_number: question.question_number, ...answer })
        }
        onReopen={onReopen}
        color="white"
        isFixed={!showEdit}
        pencil="below"
        summary={children}
      >
        {children}
      </AnswerCard>
    </>
  );
}
