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
import { optionsOf } from './preInterview';
import { TimestampAnswer } from './TimestampAnswer';

interface Props extends ChatAnswerProps {
  question: PreInterviewQuestion;
}

/** Options that must be explained; a stored answer is taken as it is. */
const needsComment = (chosen: readonly (AnswerChoice & { requireComment?: boolean })[]) =>
  chosen.some(({ requireComment }) => requireComment === true);

/** One question of the pre-interview with the answer card of its kind. */
export function QuestionCardDispatcher({ question, ...card }: Props) {
  const { question_text: title, option_type, is_required } = question;
  const choices = optionsOf(question);
  const value = { ...card, choices };
  const skippable = { ...value, canSkip: !is_required };

  function answerOfType() {
    switch (option_type) {
      case 'checkbox':
        return <ChatCheckListAnswer {...skippable} freeText needsComment={needsComment} />;
      case 'facescale':
        return <FaceScaleAnswer {...value} choices={[...choices].sort((one, other) => other.id - one.id)} />;
      case 'numeric':
        return <NumericAnswer {...value} />;
      case 'numeric_range':
        return <NumericRangeAnswer {...value} />;
      case 'date':
        return <ChatDateAnswer {...skippable} />;
      case 'timestamp':
        return <TimestampAnswer {...value} />;
      default:
        return <ChatChoiceListAnswer {...skippable} freeText needsComment={needsComment} />;
    }
  }
  return (
    <View>
      <QuestionRow>{title}</QuestionRow>
      {answerOfType()}
    </View>
  );
}
