import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { ask } from '@/app/ask';
import { goBack } from '@/app/navigation';
import { answerOf, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { useIsChanged, useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { FreeCommentInput } from '@/ui/answers/FreeCommentInput';
import { Divider } from '@/ui/Divider';
import { GradientButton } from '@/ui/GradientButton';
import { HeroPage } from '@/ui/HeroPage';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { StarRatingRow } from '@/ui/StarRatingRow';
import { TitleHeader } from '@/ui/TitleHeader';
import { feedbackBody, type FeedbackAnswers } from './feedback';

/** What the user thinks of the app. */
export function AppFeedback() {
  const { token } = useAuth().state;
  const [answers, setAnswers] = useState<FeedbackAnswers>({});
  const [isBusy, run] = useBusy();
  useUnsavedQuestion(useIsChanged(answers), isBusy);
  const { value: questions, ...loading } = useLoaded('questions', [], async () => {
    const { question = [] } = resultOf(await tavroRailsApi.appFeedbackAnswers.getAppFeedbackQuestion());
    return question;
  });

  const answer = (id: number, given: number | string) => setAnswers((before) => ({ ...before, [id]: given }));
  const send = () => {
    const body = feedbackBody(questions ?? [], answers);
    if (!body) return showAlert(IMLocalized('txt_selectOne'));
    return run(async () => {
      const { message } = answerOf(
        await tavroRailsApi.appFeedbackAnswers.postAppFeedbackAnswers(token, body),
      );
      await ask(message || IMLocalized('txt_thankYou'), undefined, [{ text: IMLocalized('txt_OK') }]);
    }, goBack);
  };

  return (
    <Screen isBusy={isBusy} header={<TitleHeader back>{IMLocalized('txt_opinion')}</TitleHeader>}>
      <HeroPage>
        {!questions ? (
          <Loading {...loading} />
        ) : (
          <View style={styles.questions}>
            {questions.map(({ id, title, q_type }) => (
              <View key={id}>
                {q_type === 0 && (
                  <>
                    <StarRatingRow label={title} onChange={(rating) => answer(id, rating)} />
                    <Divider />
                  </>
                )}
                {q_type === 1 && (
                  <FreeCommentInput
                    label={title}
                    placeholder={IMLocalized('txt_feedbackPlaceholder')}
                    onChangeText={(comment) => answer(id, comment)}
                  />
                )}
              </View>
            ))}
            <GradientButton size="xl" isLoading={isBusy} onPress={send}>
              {IMLocalized('txt_sendContent')}
            </GradientButton>
          </View>
        )}
      </HeroPage>
    </Screen>
  );
}

const styles = StyleSheet.create({ questions: { gap: 24 } });
