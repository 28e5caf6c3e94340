import { StyleSheet } from 'react-native';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { usePatients } from '@/app/stores/patients';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { Loading } from '@/ui/Loading';
import { MemberRecordsPage } from '@/ui/members/MemberRecordsPage';
import { PageTurner } from '@/ui/PageTurner';
import { ThemedText } from '@/ui/ThemedText';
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
    <MemberRecordsPage
      title={texts.title}
      modal={{ title: texts.patientTitle, description: texts.patientMessage }}
      patient={patient}
    >
      <PageTurner {...pages} range={range} hidesIdle />
      {loading ? (
        <Loading {...loading} />
      ) : questionnaires.length ? (
        questionnaires.map((item) => (
          <QuestionnaireListRow
            key={`${item.questionnaire_id}-${item.patient_id}`}
            item={item}
            onPress={() => openRoute('MedicalRecord/QuestionnaireChatbot', { questionnaire: item, patient })}
          />
        ))
      ) : (
        <ThemedText weight="bold" color="gray3" align="center" style={styles.empty}>
          {texts.emptyRecord}
        </ThemedText>
      )}
      <PageTurner {...pages} hidesIdle />
    </MemberRecordsPage>
  );
}

const styles = StyleSheet.create({ empty: { paddingVertical: 48 } });
