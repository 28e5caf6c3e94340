import { useIsFocused } from '@react-navigation/native';
import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { InterviewResult } from '@/api/rails/vaccine';
import { inJapan } from '@/app/helpers/japanTime';
import { pushRoute, type ScreenProps } from '@/app/navigation';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { askedLanguage } from '@/i18n/language';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { GridCell } from '@/ui/GridCell';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { TabButton } from '@/ui/TabButton';
import { TabButtonGroup } from '@/ui/TabButtonGroup';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { Touchable } from '@/ui/Touchable';
import { useNotebookMember } from '../useNotebook';
import { resultTexts } from './texts';

/** What came of a check: advice for each symptom, and the answers, which can be changed. */
export function VaccineResultAdvice({ route: { params } }: ScreenProps<'Vaccine/VaccineResultAdvice'>) {
  const texts = useScreenTexts(resultTexts);
  const member = useNotebookMember();
  const { token } = useAuth().state;
  const { vaccination_regular_check_id } = params;
  const { value: result, ...loading } = useLoaded(
    useIsFocused() && token ? { token, vaccination_regular_check_id } : undefined,
    ['check'],
    async ({ token, vaccination_regular_check_id }) => {
      const app_language_id = askedLanguage();
      const query = { app_language_id, vaccination_regular_check_id };
      return resultOf(await tavroRailsApi.vaccine.getVaccinationInterviewResult(token, query));
    },
  );
  const [tab, setTab] = useState<'advice' | 'history'>('advice');
  const background = tab === 'advice' ? '#F2F2F2' : '#FFFFFF';

  return (
    <Screen
      header={
        <TitleHeader back member={member}>
          {texts.title}
        </TitleHeader>
      }
    >
      <ScrollContainer>
        {!result ? (
          <Loading {...loading} />
        ) : (
          <GridCell>
            <View style={styles.heading}>
              <ThemedText weight="bold" color="gray2" align="center">
                {texts.regularCheck}
              </ThemedText>
              <ThemedText size="m1" color="gray2" align="center">
                {longDate(result.vaccinated_medical_interviews.vaccination_regular_check_date)}
              </ThemedText>
            </View>
            <View style={[styles.card, { backgroundColor: background }]}>
              <TabButtonGroup color="gray9">
                <TabButton color="gray9" isActive={tab === 'advice'} onPress={() => setTab('advice')}>
                  {texts.tabVaccineAdvice}
                </TabButton>
                <TabButton color="gray9" isActive={tab === 'history'} onPress={() => setTab('history')}>
                  {texts.tabVaccineHistory}
                </TabButton>
              </TabButtonGroup>
              {tab === 'advice' ? (
                <InterviewAdvice advices={result.advices} />
              ) : (
                <InterviewAnswers result={result} />
              )}
            </View>
            {tab === 'history' && !!result.vaccinated_medical_interviews_details?.length && (
              <Touchable
                onPress={() =>
                  pushRoute('Vaccine/VaccineChatbot', {
                    vaccinated_medical_interviews_details: result.vaccinated_medical_interviews_details,
                    vaccination_regular_check_id:
                      result.vaccinated_medical_interviews.vaccination_regular_check_id,
                  })
                }
                style={styles.edit}
              >
                <ThemedText size="m1" weight="bold" color="red" align="center">
                  {texts.editData}
                </ThemedText>
              </Touchable>
            )}
          </GridCell>
        )}
      </ScrollContainer>
    </Screen>
  );
}

const longDate = (date?: string | Dayjs | null) => (date ? dayjs(date).format('llll') : '');

function InterviewAdvice({ advices = [] }: Pick<InterviewResult, 'advices'>) {
  const { noAdvice } = useScreenTexts(resultTexts);
  return (
    <View style={styles.advice}>
      {advices.map(({ symptom, advice }, index) => (
        <View key={symptom} style={[styles.block, index > 0 && styles.ruled]}>
          <ThemedText weight="bold" color="gray2" align="center">
            {symptom}
          </ThemedText>
          <ThemedText size="m1" color="gray2">
            {advice}
          </ThemedText>
        </View>
      ))}
      {!advices.length && (
        <ThemedText size="m1" color="gray2">
          {noAdvice}
        </ThemedText>
      )}
    </View>
  );
}

/** Known by this label in every language; what it stands for is in the comment. */
const other = 'その他';

function InterviewAnswers({ result }: { result: InterviewResult }) {
  const texts = useScreenTexts(resultTexts);
  const { symptoms = [], ...interview } = result.vaccinated_medical_interviews;
  const comment = result.vaccinated_medical_interviews_details?.at(-1)?.additional_comment;
  const blocks: [label: string, values: (string | null)[]][] = [
    [texts.patientName, [interview.patient_name_text]],
    [texts.vaccineName, [interview.vaccine_name_text]],
    [texts.manufacturerName, [interview.manufacturer_name_text]],
    [texts.inoculationDate, [longDate(interview.vaccination_date && inJapan(interview.vaccination_date))]],
    [
      texts.symptoms,
      symptoms.length ? symptoms.map((text) => (text === other ? `${text}: ` : text)) : ['なし'],
    ],
  ];
  return blocks.map(([label, values], index) => (
    <View key={label} style={[styles.block, styles.underlined]}>
      <ThemedText size="s3" weight="bold" color="gray3">
        {label}
      </ThemedText>
      {values.map((value, place) => (
        <ThemedText key={place} weight="bold" color="gray2">
          {value}
        </ThemedText>
      ))}
      {index === blocks.length - 1 && !!comment && (
        <ThemedText size="m1" color="gray2" style={styles.comment}>
          {comment}
        </ThemedText>
      )}
    </View>
  ));
}

const line = { borderColor: primaryTheme.color.gray6 };

const styles = StyleSheet.create({
  heading: { marginVertical: 16 },
  card: { padding: 12, borderRadius: primaryTheme.cornerRadius.l },
  advice: {
    marginTop: 16,
    padding: 16,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: '#fff',
    boxShadow: '0 3px 6px rgba(0, 0, 0, 0.1)',
  },
  block: { gap: 4, paddingVertical: 12 },
  ruled: { ...line, borderTopWidth: 1 },
  underlined: { ...line, borderBottomWidth: 1 },
  comment: { marginStart: 8 },
  edit: {
    alignSelf: 'center',
    justifyContent: 'center',
    width: 180,
    minHeight: 44,
    marginTop: 16,
    borderRadius: 22,
    backgroundColor: primaryTheme.color.gray9,
  },
});
