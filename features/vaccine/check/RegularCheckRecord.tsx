import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { RegularChecks } from '@/api/rails/vaccine';
import { getLanguageDateTime } from '@/app/helpers/localeDates';
import { pushRoute, type ScreenProps } from '@/app/navigation';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { askedLanguage } from '@/i18n/language';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { Gradient } from '@/ui/Gradient';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { CommentsIcon } from '@/ui/icons/CommentsIcon';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { Touchable } from '@/ui/Touchable';
import { useNotebookMember } from '../useNotebook';
import { checkListTexts } from './texts';

type Check = NonNullable<RegularChecks['vaccination_regular_checks']>[number];

/** The checks that followed a dose: each leads to its questions, or to what came of them. */
export function RegularCheckRecord({ route: { params } }: ScreenProps<'Vaccine/RegularCheckRecord'>) {
  const texts = useScreenTexts(checkListTexts);
  const member = useNotebookMember();
  const { token } = useAuth().state;
  const { vaccination_record_id, vaccination_frequency } = params;
  const { latest: list, ...loading } = useLoaded(
    useIsFocused() && token ? { token, vaccination_record_id } : undefined,
    ['check'],
    async ({ token, vaccination_record_id }) => {
      const app_language_id = askedLanguage();
      const query = { app_language_id, vaccination_record_id };
      return resultOf(await tavroRailsApi.vaccine.getVaccinationRegularCheck(token, query));
    },
  );
  const open = ({ vaccination_regular_check_status: isAnswered, vaccination_regular_check_id }: Check) =>
    pushRoute(isAnswered ? 'Vaccine/VaccineResultAdvice' : 'Vaccine/VaccineChatbot', {
      vaccination_frequency,
      vaccination_regular_check_id,
    });

  return (
    <Screen
      header={
        <TitleHeader back member={member}>
          {texts.title}
        </TitleHeader>
      }
      background="gray6"
    >
      <ScrollContainer sidePadding={false}>
        <View style={styles.card}>
          {!list ? (
            <Loading {...loading} />
          ) : (
            <>
              <View style={styles.heading}>
                <ThemedText size="m3" weight="bold" color="gray2" align="center">
                  {list.vaccine_name_text}
                </ThemedText>
                <ThemedText size="m1" color="primary" align="center">
                  {list.vaccine_category_text}
                </ThemedText>
              </View>
              {list.vaccination_regular_checks?.map((check) => (
                <CheckRow
                  key={check.vaccination_regular_check_id}
                  check={check}
                  status={check.vaccination_regular_check_status ? texts.answered : texts.unanswered}
                  onPress={() => open(check)}
                />
              ))}
            </>
          )}
        </View>
      </ScrollContainer>
    </Screen>
  );
}

function CheckRow({ check, status, onPress }: { check: Check; status: string; onPress: () => void }) {
  const isAnswered = Boolean(check.vaccination_regular_check_status);
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Gradient color="primary" style={styles.badge}>
        <CommentsIcon size={18} color="white" />
      </Gradient>
      <View style={styles.text}>
        <View style={styles.date}>
          {!isAnswered && <View style={styles.dot} />}
          <ThemedText size="s3" color="gray3" style={styles.shrink}>
            {getLanguageDateTime(check.vaccination_regular_check_date)}
          </ThemedText>
        </View>
        <ThemedText size="m1" weight="bold" color="gray2">
          {check.vaccination_regular_check_text}
        </ThemedText>
      </View>
      <ThemedText size="s3" weight="bold" color={isAnswered ? 'gray2' : 'red'}>
        {status}
      </ThemedText>
      <ChevronRightIcon size={24} color="gray2" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    paddingHorizontal: 16,
    borderRadius: primaryTheme.cornerRadius.l,
    backgroundColor: '#fff',
  },
  heading: { marginVertical: 32 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 64,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: primaryTheme.color.gray6,
  },
  badge: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
  date: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: primaryTheme.color.red },
  shrink: { flexShrink: 1 },
});
