import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/navigation';
import { Divider } from '@/ui/Divider';
import { GridCell } from '@/ui/GridCell';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { storedAnswers } from './afterCheck';

/** The answers of an after-check that has been sent. */
export function AnswerList({ route }: ScreenProps<'MedicalRecord/AnswerList'>) {
  return (
    <Screen background="gray9" header={<TitleHeader back>アフターチェック</TitleHeader>}>
      <ScrollContainer>
        <GridCell>
          <View style={styles.card}>
            {storedAnswers(route.params.activityResponse ?? undefined).map(({ key, question, answer }) => (
              <View key={key}>
                <View style={styles.entry}>
                  <ThemedText color="gray4">{question}</ThemedText>
                  <ThemedText weight="bold" color="gray2">
                    {answer || 'スキップ'}
                  </ThemedText>
                </View>
                <Divider />
              </View>
            ))}
          </View>
        </GridCell>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderRadius: primaryTheme.cornerRadius.l,
    backgroundColor: '#fff',
  },
  entry: { paddingVertical: 16 },
});
