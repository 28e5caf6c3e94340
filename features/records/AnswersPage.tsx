import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CheckAnswer } from '@/api/rails/dailyChecks';
import type { useLoaded } from '@/app/useLoaded';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { Divider } from '@/ui/Divider';
import { FuriText } from '@/ui/FuriText';
import { HeroPage } from '@/ui/HeroPage';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { answerText } from './answerText';
import { sharedTexts } from './texts';

interface Props {
  header: ReactNode;
  answers: ReturnType<typeof useLoaded<unknown, CheckAnswer[]>>;
  isShowFuri?: boolean;
  /** The buttons below the answers */
  children: ReactNode;
}

/** What was asked in a check that has been sent, and what was answered. */
export function AnswersPage({ header, answers, isShowFuri = false, children }: Props) {
  const { freeComment } = useScreenTexts(sharedTexts);
  const { value: lines, ...loading } = answers;
  return (
    <Screen header={header}>
      <HeroPage>
        {!lines && (loading.isLoading || loading.failure) && <Loading {...loading} />}
        {lines?.map((line, place) => (
          <View key={place}>
            <View style={styles.line}>
              <FuriText text={line.question} weight="bold" size="m1" color="gray3" showFuri={isShowFuri} />
              <FuriText
                text={answerText(line, freeComment)}
                weight="bold"
                color="gray2"
                showFuri={isShowFuri}
              />
            </View>
            <Divider />
          </View>
        ))}
        <View style={styles.buttons}>{children}</View>
      </HeroPage>
    </Screen>
  );
}

const styles = StyleSheet.create({
  line: { gap: 4, paddingVertical: 16 },
  buttons: { gap: 16, paddingVertical: 24 },
});
