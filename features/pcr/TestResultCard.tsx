import { Image, StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { TestRecord } from '@/api/rails/checkPCR';
import { inJapan } from '@/app/helpers/japanTime';
import { openRoute } from '@/app/navigation';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useCheckPCRDispatch } from '@/app/stores/checkPCR';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { GradientButton } from '@/ui/GradientButton';
import { Spinner } from '@/ui/Spinner';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { TestCard } from './TestCard';
import { testStatus } from './testStatus';

/** A test that has been taken. */
export function TestResultCard({ testRecord }: { testRecord: TestRecord }) {
  const { test_record_id, test_result_type_id: status, reservation_code, test_result_type } = testRecord;
  const { token } = useAuth().state;
  const dispatch = useCheckPCRDispatch();
  const [isRefreshing, run] = useBusy();
  const isAwaited = status === testStatus.awaited;
  const color = isAwaited ? 'gray3' : status === testStatus.positive ? 'red2' : 'blueDark';

  const refresh = () =>
    run(async () => {
      const reply = await tavroRailsApi.checkPCR.getTestRecordDetail(token, { test_record_id });
      dispatch({ type: 'UPDATE_TEST_RECORD', testRecord: resultOf(reply) });
    });
  return (
    <TestCard
      testRecord={testRecord}
      head={
        <View style={styles.head}>
          {(isAwaited || status === testStatus.negative) && (
            <GradientButton
              size="s1"
              icon="note"
              color={isAwaited ? 'disabled' : 'primary'}
              disabled={isAwaited}
              onPress={() => openRoute('PCRCheck/NegativeCertificate', { test_record_id })}
            >
              {IMLocalized('txt_certificate')}
            </GradientButton>
          )}
          <ThemedText size="m1" color="gray2" align="right" style={styles.date}>
            {IMLocalized('txt_inspection_date')} : {inJapan(testRecord.reservation_date).format('YYYY/MM/DD')}
          </ThemedText>
        </View>
      }
    >
      <ThemedText size="m1" color="gray2">
        {IMLocalized('txt_reservation_code')}
        {reservation_code}
      </ThemedText>
      <View style={[styles.result, isAwaited ? styles.awaited : { borderColor: primaryTheme.color[color] }]}>
        <ThemedText weight="bold" color={color} align="center" style={styles.resultText}>
          {IMLocalized('txt_test_result')} : {test_result_type}
        </ThemedText>
        {isAwaited && (
          <Touchable
            accessibilityLabel={IMLocalized('txt_refersh_button')}
            onPress={() => void refresh()}
            style={styles.refresh}
          >
            {isRefreshing ? (
              <Spinner color="#2F8CAE" />
            ) : (
              <Image source={require('@/src/assets/images/pcrCheck/ic_refresh_1.png')} style={styles.icon} />
            )}
          </Touchable>
        )}
      </View>
    </TestCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  date: { flexGrow: 1 },
  result: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    borderWidth: 1,
    borderRadius: primaryTheme.cornerRadius.s,
  },
  resultText: { flex: 1 },
  awaited: { borderColor: primaryTheme.color.gray6, backgroundColor: primaryTheme.color.gray6 },
  refresh: { width: 48, height: 46, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 29, height: 29 },
});
