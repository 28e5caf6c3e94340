import { View } from 'react-native';
import type { PreInterviewQuestion } from '@/api/rails/onlineMedical';
import type { AnswerChoice } from '@/app/stores/consultation';
import { ChatDateAnswer } from '@/ui/answers/ChatDateAnswer';
import { ChatCheckListAnswer, ChatChoiceListAnswer } from '@/ui/answers/ChatListAnswers';
import { FaceScaleAnswer } from '@/ui/answers/FaceScaleAnswer';
import { QuestionRow } from '@/ui/answers/QuestionRow';
import type { ChatAnswerProps } from '@/ui/answers/useChatAnswer';
import { NumericAnswer } from './NumericAnswer';
import { NumericRangeAnswer } from './NumericRangeAnswer';
import { optionsOf, type PreInterviewAnswer } from './preInterview';
import { TimestampAnswer } from './TimestampAnswer';

interface Props extends Pick<ChatAnswerProps, 'isOpen' | 'onClickIsSentStatus'> {
  question: PreInterviewQuestion;
  /** The answer held for this question; absent while it is unanswered. */
  defaultAnswer?: PreInterviewAnswer;
  onSubmit: (answer: PreInterviewAnswer) => void;
}

/** Options that must be explained; a stored answer is taken as it is. */
const needsComment = (chosen: readonly (AnswerChoice & { requireComment?: boolean })[]) =>
  chosen.some(({ requireComment }) => requireComment === true);

/** One question of the pre-interview with the answer card of its kind. */
export function QuestionCardDispatcher({ question, defaultAnswer, onSubmit, ...card }: Props) {
  const { id, question_text: title, option_type: questionOptionType, is_required } = question;
  const choices = optionsOf(question);
  const value = {
    ...card,
    title,
    questionId: id,
    choices,
    defaultFreeText: defaultAnswer?.freeText,
    onSubmit: (chosen: AnswerChoice[], freeText: string, _title: string, _id: number, isSkip: boolean) =>
      onSubmit({ id, questionOptionType, choices: chosen, freeText, isSkip }),
  };
  const choice = { ...value, defaultChoices: defaultAnswer?.choices };
  const skippable = { isQuestionRequired: is_required, isSkipQuestion: defaultAnswer?.isSkip };

  function answerOfType() {
    switch (questionOptionType) {
      case 'checkbox':
        return <ChatCheckListAnswer {...choice} {...skippable} freeText needsComment={needsComment} />;
      case 'facescale':
        return <FaceScaleAnswer {...choice} choices={[...choices].sort((one, other) => other.id - one.id)} />;
      case 'numeric':
        return <NumericAnswer {...value} />;
      case 'numeric_range':
        return <NumericRangeAnswer {...value} />;
      case 'date':
        return <ChatDateAnswer {...value} {...skippable} />;
      case 'timestamp':
        return <TimestampAnswer {...value} />;
      default:
        return <ChatChoiceListAnswer {...choice} {...skippable} freeText needsComment={needsComment} />;
    }
  }
  return (
    <View>
      <QuestionRow>{title}</QuestionRow>
      {answerOfType()}
    </View>
  );
}
