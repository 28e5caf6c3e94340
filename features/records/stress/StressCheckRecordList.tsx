import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { buildStressCheckList } from '@/app/consultation/stressCheckList';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { resultOf } from '@/app/reply';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useLoaded } from '@/app/useLoaded';
import { useRecordsOf } from '@/app/useSharedTablet';
import { settings } from '@/settings';
import { CardSurface } from '@/ui/CardSurface';
import { Gradient } from '@/ui/Gradient';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { Loading } from '@/ui/Loading';
import { MemberRecordsPage } from '@/ui/members/MemberRecordsPage';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { isFullCheckDue } from './isFullCheckDue';
import { StressCheckListItem } from './StressCheckListItem';

const memberChoice = {
  title: '利用者を選択',
  description: 'ストレスチェックの結果を表示する利用者を選択してください。',
};

/** The stress checks that a member has taken, and the way to the next one when it is due. */
export function StressCheckRecordList({ route }: ScreenProps<'MedicalRecord/StressCheckRecordList'>) {
  const { patients } = usePatients().state;
  const patient = patients.find(({ id }) => id === route.params?.patientId);
  const { menu, checks, isDue, loading } = useStressChecks(patient?.id);

  const startCheck = () =>
    openRoute('Consultation', {
      diseaseType: 'StressCheck',
      parentDiseaseId: 0,
      disease_pic: settings.stressCheckPicture,
      diseaseName: 'StressCheck',
      diseaseList: menu,
    });

  return (
    <MemberRecordsPage title="ストレスチェック" modal={memberChoice} patient={patient}>
      {menu.length > 0 && isDue && <StressCheckDueButton onPress={startCheck} />}
      {!checks && <Loading {...loading} />}
      {checks?.map((check) => (
        <StressCheckListItem key={check.id} check={check} />
      ))}
      {checks?.length === 0 && (
        <ThemedText weight="bold" color="gray3" align="center" style={styles.empty}>
          ストレスチェックの記録がありません。
        </ThemedText>
      )}
    </MemberRecordsPage>
  );
}

function useStressChecks(patientId?: number) {
  const { token } = useAuth().state;
  const isFocused = useIsFocused();
  const { value: menu = [] } = useLoaded(
    isFocused ? token : undefined,
    [],
    async (token) => buildStressCheckList(resultOf(await tavroRailsApi.diseaseList.getDiseaseList(token))),
    showRequestError,
  );
  const records = useRecordsOf(patientId);
  const { value: checks, ...loading } = useLoaded(
    isFocused ? records : undefined,
    ['check'],
    async ({ patientId }) =>
      resultOf(await tavroRailsApi.stressCheck.getStressChecks(token, patientId, 1)).data ?? [],
  );
  return {
    menu,
    checks: records?.isHidden ? [] : checks,
    /** Also told where the checks themselves are hidden */
    isDue: checks && isFullCheckDue(checks),
    loading,
  };
}

function StressCheckDueButton({ onPress }: { onPress: () => void }) {
  return (
    <CardSurface onPress={onPress}>
      <Gradient color="primary" style={styles.due}>
        <ThemedText weight="bold" color="white" style={styles.dueText}>
          ストレスチェック実施
        </ThemedText>
        <ChevronRightIcon size={22} color="#fff" />
      </Gradient>
    </CardSurface>
  );
}

const styles = StyleSheet.create({
  due: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 18,
    borderRadius: primaryTheme.cornerRadius.m,
  },
  dueText: { flex: 1 },
  empty: { marginVertical: 32 },
});
