import { View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { listOf, Refusal } from '@/app/reply';
import { showRequestError } from '@/app/showRequestError';
import { useLoaded } from '@/app/useLoaded';
import { Divider } from '@/ui/Divider';
import { HeroPage } from '@/ui/HeroPage';
import { Loading } from '@/ui/Loading';
import { PressableRow } from '@/ui/PressableRow';
import { Screen } from '@/ui/Screen';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';

/** What people often ask, and the way to ask more. */
export function FAQScreen() {
  const { value: faqs, ...loading } = useLoaded(
    'all',
    [],
    async () => listOf(await tavroRailsApi.patientFaqs.patientFaqs()),
    (error) => {
      if (error instanceof Refusal) showRequestError(error);
    },
  );
  return (
    <Screen header={<TitleHeader back>{"FAQ's"}</TitleHeader>}>
      <HeroPage>
        {!faqs && <Loading {...loading} />}
        {faqs?.map(({ id, question_type, question, answer }) => (
          <View key={id}>
            {question_type === 0 ? (
              <PressableRow>
                <ThemedText size="m1" weight="bold" color="gray2">
                  {question}
                </ThemedText>
                <ThemedText size="m1" weight="bold" color="gray4">
                  {answer}
                </ThemedText>
              </PressableRow>
            ) : (
              <PressableRow onPress={() => openRoute('Profile/Contact')}>
                <ThemedText size="m1" weight="bold" color="red" align="center" underline>
                  {question}
                </ThemedText>
              </PressableRow>
            )}
            <Divider />
          </View>
        ))}
      </HeroPage>
    </Screen>
  );
}
