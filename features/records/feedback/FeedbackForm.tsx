import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { ask } from '@/app/ask';
import { goBack } from '@/app/navigation';
import { accepted, listOf } from '@/app/reply';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { useIsChanged, useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { showAlert } from '@/platform/alert';
import { FreeCommentInput } from '@/ui/answers/FreeCommentInput';
import { BusyOverlay } from '@/ui/BusyOverlay';
import { GradientButton } from '@/ui/GradientButton';
import { StarRatingRow } from '@/ui/StarRatingRow';
import { ThemedText } from '@/ui/ThemedText';

/** The server's numbers of the two questions */
const RATING = 15;
const COMMENT = 17;

interface Props {
  consultationId: number;
  doctorId?: number;
  /** What is sent when no star is chosen; without it the doctor must be rated. */
  firstRating?: number;
}

/** Rates the doctor who answered. */
export function FeedbackForm({ consultationId, doctorId, firstRating = 0 }: Props) {
  const { token } = useAuth().state;
  const [rating, setRating] = useState(firstRating);
  const [comment, setComment] = useState('');
  const [isSending, run] = useBusy();
  useUnsavedQuestion(useIsChanged([rating, comment]), isSending);
  const { value: templates = [] } = useLoaded(
    token,
    [],
    (token) => tavroRailsApi.consultation.getFeedbackTemplates(token).then(listOf),
    showRequestError,
  );

  const chooseTemplate = async () => {
    const chosen = await ask('テンプレートを選択', undefined, [
      ...templates.map(({ title }) => ({ text: title, value: title })),
      { text: '閉じる', style: 'cancel' },
    ]);
    if (chosen) setComment((typed) => [typed, chosen].filter(Boolean).join('\n'));
  };

  const send = () => {
    if (!rating) return showAlert('星評価で先生を評価してください');
    return run(async () => {
      const feedback = {
        doctor_feed_back: {
          doctor_feed_back_answers_attributes: [
            { doctor_feed_back_question_id: RATING, answer_rate: rating },
            { doctor_feed_back_question_id: COMMENT, answer_text: comment },
          ],
          doctor_id: doctorId,
        },
      };
      const { consultation } = tavroRailsApi;
      accepted(await consultation.postDoctorFeedbacks(token, feedback, consultationId));
      await ask('フィードバックありがとうございました', undefined, [{ text: 'OK' }]);
    }, goBack);
  };

  return (
    <View style={styles.form}>
      <ThemedText align="center">
        先生の回答はご満足いただけましたでしょうか？
        今後のサービスの向上の為、評価のご協力をお願いいたします。
      </ThemedText>
      <View style={styles.rating}>
        <ThemedText weight="bold">評価する</ThemedText>
        <StarRatingRow firstRating={firstRating} onChange={setRating} />
      </View>
      <FreeCommentInput
        label="よろしければ先生にコメントをお願いいたします。"
        placeholder="コメントを入力してください。"
        value={comment}
        onChangeText={setComment}
        editable={!isSending}
      />
      {templates.length > 0 && (
        <ThemedText color="primary" underline align="right" onPress={chooseTemplate}>
          テンプレートを選択
        </ThemedText>
      )}
      <GradientButton size="l" isLoading={isSending} onPress={send}>
        送信する
      </GradientButton>
      {isSending && <BusyOverlay />}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  rating: { alignItems: 'center' },
});
