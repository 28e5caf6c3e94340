import { View } from 'react-native';
import type { MentalCheckQuestion } from '@/api/rails/mentalCheck';
import { AnswerCard } from '@/ui/answers/AnswerCard';
import { AnswerChoiceRow } from '@/ui/answers/AnswerChoiceRow';
import { AnsweredTexts } from '@/ui/answers/AnsweredTexts';
import { QuestionRow } from '@/ui/answers/QuestionRow';
import { useChatAnswer, type ChatAnswerProps } from '@/ui/answers/useChatAnswer';

interface Props extends ChatAnswerProps {
  question: MentalCheckQuestion;
}

/** A question with its answers, one of which is chosen. */
export function QuestionAnswer({ question, ...chat }: Props) {
  const { question_title, mental_check_answers } = question;
  const { choices, isShowFuri, change, card } = useChatAnswer(chat);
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
