import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { QuestionnaireAnswerDetail, QuestionnaireQuestion } from '@/api/rails/questionnaire';
import { ChatBubble } from '@/ui/answers/ChatBubble';
import { QuestionRow } from '@/ui/answers/QuestionRow';
import { Divider } from '@/ui/Divider';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  question: QuestionnaireQuestion;
  detail: QuestionnaireAnswerDetail;
}

/** An answered question: all its options, the chosen ones marked. */
export function QuestionResult({ question, detail }: Props) {
  const { question_content, question_summary, questionnaire_answers: options } = question;
  const { text, questionnaire_answer_id: chosen = [] } = detail;
  return (
    <View>
      <QuestionRow>{question_content}</QuestionRow>
      <ChatBubble color="white" chatPosition="center">
        {!!question_summary && <ThemedText style={styles.summary}>{question_summary}</ThemedText>}
        {options?.map(({ id, answer_text }, place) => {
          const isChosen = chosen.includes(id);
          return (
            <Fragment key={id}>
              {place > 0 && <Divider />}
              <ThemedText
                weight="black"
                color={isChosen ? 'darkblue' : 'gray4'}
                role="checkbox"
                aria-checked={isChosen}
                aria-disabled
                style={styles.option}
              >
                {answer_text}
              </ThemedText>
            </Fragment>
          );
        })}
        {!!text && (
          <ThemedText weight="black" color="darkblue" style={styles.text}>
            {text}
          </ThemedText>
        )}
      </ChatBubble>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { marginBottom: 8 },
  option: { marginVertical: 8 },
  text: { marginStart: 2 },
});
