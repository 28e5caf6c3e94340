import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { fullName } from '@/api/rails/patientModel';
import { ask } from '@/app/ask';
import { inJapan } from '@/app/helpers/japanTime';
import { getLanguageDateTime } from '@/app/helpers/localeDates';
import { goBack, type ScreenProps } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useCheckPCR } from '@/app/stores/checkPCR';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { askedLanguage } from '@/i18n/language';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ThemedText } from '@/ui/ThemedText';
import { testStatus } from '../testStatus';
import { CodeFrame } from './CodeFrame';
import { ReceptionStepItem } from './ReceptionStepItem';
import { TurningCard } from './TurningCard';

const { booked, received, interviewed, awaited } = testStatus;

/** Each step leads from one status to the next. */
const steps = [
  { title: 'txt_make_it_accepted', from: booked, to: received },
  { title: 'txt_make_the_interview_confirmed', from: received, to: interviewed },
  { title: 'txt_make_it_inspected', from: interviewed, to: awaited },
] as const;

/** What the user shows at the venue, and the steps that are taken there. */
export function ConfirmationReservationCode({
  route: { params },
}: ScreenProps<'PCRCheck/ConfirmationReservationCode'>) {
  const { token } = useAuth().state;
  const { state, dispatch } = useCheckPCR();
  const { selectedPatientInfo: patient, testRecords } = state;
  const testRecord =
    testRecords.find(({ test_record_id }) => test_record_id === params.testRecord.test_record_id) ??
    params.testRecord;
  const status = testRecord.test_result_type_id;
  const [isBusy, run] = useBusy();
  const taken = steps.findIndex(({ from }) => from === status);

  const take = ({ to }: (typeof steps)[number]) =>
    run(async () => {
      const app_language_id = askedLanguage();
      accepted(
        await tavroRailsApi.checkPCR.updateTestReservationStatus(token, testRecord.test_record_id, {
          test_result_type_id: to,
          app_language_id,
        }),
      );
      dispatch({ type: 'UPDATE_TEST_RECORD', testRecord: { ...testRecord, test_result_type_id: to } });
    });
  const confirm = async (step: (typeof steps)[number]) => {
    const isSure =
      step.to !== awaited ||
      (await ask(IMLocalized('txt_confirmation_alert_title'), IMLocalized('txt_confirmation_alert_message'), [
        { text: IMLocalized('txt_make_it_inspected'), value: true },
        { text: IMLocalized('txt_cancel') },
      ]));
    if (isSure) await take(step);
  };
  const rows = [
    [IMLocalized('txt_inspection_date'), getLanguageDateTime(inJapan(testRecord.reservation_date))],
    [IMLocalized('txt_inspection_venue'), testRecord.test_venue_name],
    [IMLocalized('txt_name'), patient && fullName(patient)],
  ];
  return (
    <Screen
      background="gray6"
      isBusy={isBusy}
      header={<FloatingHeader close={goBack} statusBarColor="white" />}
    >
      <ScrollContainer topHeader={0} tabBar sidePadding={false}>
        <View style={styles.title}>
          <ThemedText weight="bold" color="gray2" accessibilityRole="header">
            {IMLocalized('txt_confirmation_code_title')}
          </ThemedText>
        </View>
        <TurningCard>
          <ThemedText color="white" align="center">
            {IMLocalized('txt_confirmation_code_card')}
          </ThemedText>
          <View style={styles.code}>
            <View style={styles.frame}>
              <CodeFrame width="100%" height={58} />
            </View>
            <ThemedText
              size="l3"
              weight="bold"
              color="white"
              align="center"
              letterSpacing={4}
              // The code stays on one line.
              maxFontSizeMultiplier={1.5}
            >
              {testRecord.reservation_code}
            </ThemedText>
          </View>
          {rows.map(([label, value]) => (
            <View key={label} style={styles.row}>
              <ThemedText color="white" style={styles.label}>
                {label}
              </ThemedText>
              <ThemedText color="white" letterSpacing={10}>
                :
              </ThemedText>
              <ThemedText weight="bold" color="white" style={styles.value}>
                {value}
              </ThemedText>
            </View>
          ))}
        </TurningCard>
        {steps.map((step, place) => (
          <ReceptionStepItem
            key={step.title}
            title={IMLocalized(step.title)}
            isChecked={status === awaited || place < taken}
            isEnablePressing={step.from === status}
            onPress={() => void confirm(step)}
          />
        ))}
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({
  // Beside the button that closes the screen
  title: { justifyContent: 'center', minHeight: 74, padding: 16, paddingEnd: 66 },
  code: { justifyContent: 'center', minHeight: 58, marginVertical: 12, marginHorizontal: 16 },
  frame: { position: 'absolute', left: 0, right: 0 },
  row: { flexDirection: 'row', marginTop: 8, marginHorizontal: 20 },
  label: { flex: 1.1 },
  value: { flex: 2 },
});
