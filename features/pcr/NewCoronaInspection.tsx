import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation';
import { useCheckPCR } from '@/app/stores/checkPCR';
import { IMLocalized } from '@/i18n/IMLocalized';
import { GradientButton } from '@/ui/GradientButton';
import { NoteIcon } from '@/ui/icons/NoteIcon';
import { Loading } from '@/ui/Loading';
import { PatientDropdown } from '@/ui/members/PatientDropdown';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { LinkRow } from './LinkRow';
import { openVenueScan } from './openVenueScan';
import { TestReservedCard } from './TestReservedCard';
import { TestResultCard } from './TestResultCard';
import { isOpenTest } from './testStatus';
import { useTests } from './useTests';

/** The PCR tests of one member. */
export function NewCoronaInspection() {
  const { selectedPatientInfo: patient } = useCheckPCR().state;
  const list = useTests();
  return (
    <Screen
      background="gray9"
      header={<TitleHeader back>{IMLocalized('txt_new_corona_inspection')}</TitleHeader>}
    >
      <ScrollContainer sidePadding={false}>
        <View style={styles.panel}>
          <View style={styles.member}>
            <PatientDropdown
              modal={{
                title: 'ユーザーを選択',
                description: '下記のリストから選択してください。',
                diseaseType: 'PCRCheck',
              }}
              patient={patient}
            />
          </View>
          {patient &&
            (patient.postal_code ? <InspectionResultList {...list} /> : <InspectionRegistrationPanel />)}
        </View>
      </ScrollContainer>
    </Screen>
  );
}

/** Nothing can be booked before the test provider knows the member. */
function InspectionRegistrationPanel() {
  return (
    <>
      <GradientButton size="xl" onPress={() => openRoute('PCRCheck/RegisterPCR')}>
        {IMLocalized('txt_required_information_registration')}
      </GradientButton>
      <ThemedText size="m1" color="gray2">
        {IMLocalized('txt_corona_inspection_registration_description')}
      </ThemedText>
      <GradientButton size="xl" color="disabled" disabled>
        {IMLocalized('txt_inspection_reservation')}
      </GradientButton>
    </>
  );
}

function InspectionResultList({ tests, ...loading }: ReturnType<typeof useTests>) {
  return (
    <>
      {!tests ? (
        <Loading {...loading} />
      ) : (
        <>
          {!tests.some(isOpenTest) && (
            <GradientButton size="xl" onPress={() => void openVenueScan()}>
              {IMLocalized('txt_inspection_reservation')}
            </GradientButton>
          )}
          {tests.map((test) =>
            isOpenTest(test) ? (
              <TestReservedCard key={test.test_record_id} testRecord={test} />
            ) : (
              <TestResultCard key={test.test_record_id} testRecord={test} />
            ),
          )}
        </>
      )}
      <LinkRow
        icon={<NoteIcon size={20} color="darkblue" />}
        onPress={() => openRoute('PCRCheck/RegisterPCR')}
      >
        {IMLocalized('txt_confirmation_of_registration_info')}
      </LinkRow>
    </>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: 16,
    margin: 16,
    padding: 16,
    borderRadius: primaryTheme.cornerRadius.l,
    backgroundColor: '#fff',
  },
  member: { flexDirection: 'row', justifyContent: 'center' },
});
