import { StyleSheet, View } from 'react-native';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { usePatients } from '@/app/stores/patients';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { Loading } from '@/ui/Loading';
import { PatientDropdown } from '@/ui/members/PatientDropdown';
import { PageTurner } from '@/ui/PageTurner';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { QuestionnaireListRow } from './QuestionnaireListRow';
import { listTexts } from './texts';
import { useQuestionnaireList } from './useQuestionnaireList';

/** The questionnaires that organisations sent to the family, of one member or of all. */
export function QuestionnaireRecord({ route }: ScreenProps<'MedicalRecord/QuestionnaireRecord'>) {
  const texts = useScreenTexts(listTexts);
  const { patients } = usePatients().state;
  const patient = patients.find(({ id }) => id === route.params?.patientId);
  const { questionnaires, loading, range, ...pages } = useQuestionnaireList(patient);

  return (
    <Screen
      background="gray6"
      header={<TitleHeader back={() => openRoute('Tab/MedicalRecordTab')}>{texts.title}</TitleHeader>}
    >
      <ScrollContainer>
        <View style={styles.list}>
          <PatientDropdown
            modal={{ title: texts.patientTitle, description: texts.patientMessage }}
            patient={patient}
          />
          <PageTurner {...pages} range={range} hidesIdle />
          {loading ? (
            <Loading {...loading} />
          ) : questionnaires.length ? (
            questionnaires.map((item) => (
              <QuestionnaireListRow
                key={`${item.questionnaire_id}-${item.patient_id}`}
                item={item}
                onPress={() =>
                  openRoute('MedicalRecord/QuestionnaireChatbot', { questionnaire: item, patient })
                }
              />
            ))
          ) : (
            <ThemedText weight="bold" color="gray3" align="center" style={styles.empty}>
              {texts.emptyRecord}
            </ThemedText>
          )}
          <PageTurner {...pages} hidesIdle />
        </View>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 8 },
  empty: { paddingVertical: 48 },
});
