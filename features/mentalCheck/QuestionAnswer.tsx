import { View } from 'react-native';
import type { MentalCheckQuestion } from '@/api/rails/mentalCheck';
import type { AnswerChoice } from '@/app/stores/consultation';
import { AnswerCard } from '@/ui/answers/AnswerCard';
import { AnswerChoiceRow } from '@/ui/answers/AnswerChoiceRow';
import { AnsweredTexts } from '@/ui/answers/AnsweredTexts';
import { QuestionRow } from '@/ui/answers/QuestionRow';
import { useChatAnswer, type ChatAnswerProps } from '@/ui/answers/useChatAnswer';

interface Props extends Pick<ChatAnswerProps, 'isOpen' | 'isShowFuri' | 'onClickIsSentStatus'> {
  question: MentalCheckQuestion;
  /** The confirmed answer */
  chosen?: AnswerChoice;
  onSubmit: (chosen: AnswerChoice) => void;
}

/** A question with its answers, one of which is chosen. */
export function QuestionAnswer({ question, chosen, onSubmit, ...chat }: Props) {
  const { question_id, question_title, mental_check_answers } = question;
  const { isShowFuri } = chat;
  const { choices, change, card } = useChatAnswer({
    ...chat,
    title: question_title,
    questionId: question_id,
    defaultChoices: chosen && [chosen],
    onSubmit: ([choice]) => onSubmit(choice),
  });
  return (
    <View>
      <QuestionRow isShowFuri={isShowFuri}>{question_title}</QuestionRow>
      <AnswerCard
        {...card}
        canAnswer={choices.length > 0}
        summary={
          <AnsweredTexts titles={choices.map(({ title }) => title)} color="primary" isShowFuri={isShowFuri} />
        }
      >
        {mental_check_answers.map(({ answer_id: id, answer_title: title }) => (
          <AnswerChoiceRow
            key={id}
            isActive={choices[0]?.id === id}
            isShowFuri={isShowFuri}
            onPress={() => change({ choices: [{ id, title }] })}
          >
            {title}
          </AnswerChoiceRow>
        ))}
      </AnswerCard>
    </View>
  );
}
