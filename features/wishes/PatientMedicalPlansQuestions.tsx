import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useIntentionDispatch } from '@/app/stores/intentions';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { useBusy } from '@/app/useBusy';
import { useIntentions } from '@/app/useIntentions';
import { CustomAlert } from '@/ui/CustomAlert';
import { GradientButton } from '@/ui/GradientButton';
import { IntentionQuestionField } from '@/ui/intentions/IntentionQuestionField';
import { KeyboardAwareScrollView } from '@/ui/KeyboardAwareScrollView';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { Touchable } from '@/ui/Touchable';
import { useWish, type WishProps } from './useWish';

const redTitle = { title: { color: 'red2' } } as const;

/** The wishes of the member being edited. Each question is saved by itself. */
export function PatientMedicalPlansQuestions() {
  const { bottom } = useSafeAreaInsets();
  const { token } = useAuth().state;
  const { tempPatient: member } = useSchoolDept().state;
  const patientId = member?.id;
  const dispatch = useIntentionDispatch();
  const { questions, answers, loading } = useIntentions(patientId);
  const [isSaved, setSaved] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const [isDeleting, run] = useBusy();
  const [deletions, setDeletions] = useState(0);

  const deleteHistory = () =>
    run(async () => {
      if (!patientId) return;
      const { onlineMedicalIntention } = tavroRailsApi;
      accepted(await onlineMedicalIntention.deleteAllHistoryIntentionQuestionAnswers(token, patientId));
      dispatch({ type: 'UPDATE_ANSWERS', patientId, answers: [] });
      // What was chosen and not saved goes too.
      setDeletions((before) => before + 1);
    });

  return (
    <Screen
      background="gray6"
      isBusy={isDeleting}
      inlineHeader
      header={
        <TitleHeader back member={member}>
          心づもりの編集
        </TitleHeader>
      }
    >
      <View style={styles.panel}>
        <KeyboardAwareScrollView style={styles.questions} contentContainerStyle={styles.content}>
          {questions && (answers || !patientId) ? (
            questions.map((question) => (
              <Wish
                key={`${question.id} ${deletions}`}
                question={question}
                answered={answers?.find(({ intention_question_id }) => intention_question_id === question.id)}
                patientId={patientId}
                onSaved={() => setSaved(true)}
              />
            ))
          ) : (
            <Loading {...loading} />
          )}
        </KeyboardAwareScrollView>
        <View style={[styles.footer, { paddingBottom: bottom + 8 }]}>
          <GradientButton
            size="s2"
            color="white"
            onPress={() => openRoute('Member/PatientMedicalPlansHistory')}
          >
            心づもりの更新履歴
          </GradientButton>
          <Touchable onPress={() => setAsking(true)} style={styles.delete}>
            <ThemedText color="red2" underline align="center">
              全ての心づもりの更新履歴を削除する
            </ThemedText>
          </Touchable>
        </View>
      </View>
      <CustomAlert
        modalVisible={isSaved}
        setModalVisible={setSaved}
        title="変更を保存"
        message="ユーザー情報を更新しました。"
        buttons={[{ text: 'OK', styles: { color: '#007AFF', fontWeight: 'bold' } }]}
      />
      <CustomAlert
        modalVisible={isAsking}
        setModalVisible={setAsking}
        ios={redTitle}
        android={redTitle}
        title="履歴をクリア"
        message="すべての返信履歴が削除されますが、よろしいですか?"
        buttons={[
          { text: 'いいえ' },
          {
            text: 'はい',
            func: () => void deleteHistory(),
            styles: { color: '#FB4E4E', fontWeight: 'bold' },
          },
        ]}
      />
    </Screen>
  );
}

const Wish = (props: WishProps) => <IntentionQuestionField question={props.question} {...useWish(props)} />;

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: primaryTheme.cornerRadius.l,
    borderTopRightRadius: primaryTheme.cornerRadius.l,
    backgroundColor: '#fff',
  },
  questions: { flex: 1 },
  content: { padding: 16 },
  footer: { paddingTop: 12, paddingHorizontal: 16, borderTopWidth: 1, borderColor: '#E0E0E0' },
  delete: { minHeight: 44, justifyContent: 'center' },
});
