import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { IntentionAnswerRecord, IntentionQuestion } from '@/api/rails/onlineMedical';
import { openRoute } from '@/app/navigation';
import { Divider } from '@/ui/Divider';
import { ThemedText } from '@/ui/ThemedText';
import { AddButton } from './Section';

interface Props {
  questions: readonly IntentionQuestion[];
  questionAnswered: readonly IntentionAnswerRecord[];
}

/** What the member wishes, question by question, and the way to change it. */
export function ProfileIntentionHistoryView({ questions, questionAnswered }: Props) {
  if (!questions.length) return null;
  return (
    <>
      {questionAnswered.map((record) => {
        const question = questions.find(({ id }) => id === record.intention_question_id);
        if (!question) return null;
        return (
          <View key={record.intention_question_id}>
            <View style={styles.row}>
              <View style={styles.half}>
                <ThemedText color="gray2">{question.title}</ThemedText>
                {!!record.created_at && (
                  <ThemedText size="s3" color="gray3">
                    最終更新日：{dayjs(record.created_at).format('YYYY.MM.DD')}
                  </ThemedText>
                )}
              </View>
              <View style={styles.half}>
                {wishLines(question, record, question !== questions[0]).map((line, place) => (
                  <ThemedText key={place} color="gray2">
                    {line}
                  </ThemedText>
                ))}
              </View>
            </View>
            <Divider />
          </View>
        );
      })}
      <AddButton onPress={() => openRoute('Member/PatientMedicalPlansQuestions')}>
        心づもりを追加・更新する
      </AddButton>
    </>
  );
}

/** The first question has one answer, so its lines have no bullets. */
function wishLines(question: IntentionQuestion, record: IntentionAnswerRecord, hasBullets: boolean) {
  const [bullet, indent] = hasBullets ? ['・', '   '] : ['', ''];
  const answers = (record.intention_answers ?? []).map(({ id, title, comment }) => {
    const listed = question.intention_answers.find((answer) => answer.id === id);
    return bullet + (listed?.title ?? title ?? '') + (comment ? `\n${indent}${comment}` : '');
  });
  return record.comment ? [...answers, bullet + record.comment] : answers;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  half: { flex: 1 },
});
