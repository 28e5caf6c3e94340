import { StyleSheet, View } from 'react-native';
import { inJapan } from '@/app/helpers/japanTime';
import { getLanguageDateTime } from '@/app/helpers/localeDates';
import { openRoute } from '@/app/navigation';
import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { DashedLine } from '@/ui/DashedLine';
import { GradientButton } from '@/ui/GradientButton';
import { PencilIcon } from '@/ui/icons/PencilIcon';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { BoldPartText } from './BoldPartText';
import { LinkRow } from './LinkRow';
import { TestCard } from './TestCard';
import { testStatus, type OpenTest } from './testStatus';

const labels: Record<OpenTest['test_result_type_id'], { text: TextKey; backgroundColor: string }> = {
  [testStatus.booked]: {
    text: 'txt_test_status_before_reception',
    backgroundColor: primaryTheme.color.gray4,
  },
  [testStatus.received]: { text: 'txt_test_status_accepted', backgroundColor: primaryTheme.color.darkblue },
  [testStatus.interviewed]: {
    text: 'txt_test_status_confirmed_interview',
    backgroundColor: primaryTheme.color.green5,
  },
};

/** A test that is booked, with the steps until it is taken. */
export function TestReservedCard({ testRecord }: { testRecord: OpenTest }) {
  const { test_record_id, is_physical_condition_checked: isChecked } = testRecord;
  const { text, backgroundColor } = labels[testRecord.test_result_type_id];
  const openCheck = () => openRoute('PCRCheck/QuestionTestPCR', { test_record_id });
  const heading = (
    <ThemedText weight="bold" color="gray2">
      {IMLocalized('txt_future_flow')}
    </ThemedText>
  );
  return (
    <TestCard
      testRecord={testRecord}
      head={
        <>
          <View style={[styles.status, { backgroundColor }]}>
            <ThemedText size="s3" weight="bold" color="white">
              {IMLocalized(text)}
            </ThemedText>
          </View>
          <ThemedText size="m1" color="gray2">
            {IMLocalized('txt_inspection_date')} :{' '}
            <ThemedText size="m1" weight="bold" color="red2">
              {getLanguageDateTime(inJapan(testRecord.reservation_date))}
            </ThemedText>
          </ThemedText>
        </>
      }
    >
      <DashedLine dashColor="#F2F2F2" dashThickness={1} dashLength={2} dashGap={3} style={styles.rule} />
      {isChecked ? (
        <>
          <LinkRow mark={<PencilIcon size={20} color="gray13" />} onPress={openCheck}>
            {IMLocalized('txt_edit_physical_condition_check')}
          </LinkRow>
          {heading}
        </>
      ) : (
        <>
          {heading}
          <BoldPartText size="s3" lineHeight={18} bold={IMLocalized('txt_physical_condition_des_bold')}>
            {IMLocalized('txt_physical_condition_des')}
          </BoldPartText>
          <LinkRow onPress={openCheck}>{IMLocalized('txt_physical_condition_check')}</LinkRow>
        </>
      )}
      <BoldPartText size="s3" lineHeight={18} bold={IMLocalized('txt_future_flow_des_bold')}>
        {IMLocalized('txt_future_flow_des')}
      </BoldPartText>
      <GradientButton
        size="l"
        onPress={() => openRoute('PCRCheck/ConfirmationReservationCode', { testRecord })}
      >
        {IMLocalized('txt_confirm_reservation_code')}
      </GradientButton>
      <ThemedText
        size="m1"
        color="gray2"
        underline
        align="center"
        onPress={() => openRoute('PCRCheck/ReservationChanging', { test_record_id })}
        style={styles.change}
      >
        {IMLocalized('txt_reservation_change')}
      </ThemedText>
    </TestCard>
  );
}

const styles = StyleSheet.create({
  status: { alignSelf: 'flex-start', paddingVertical: 2, paddingHorizontal: 10, borderRadius: 12 },
  rule: { overflow: 'hidden' },
  change: { alignSelf: 'center', paddingVertical: 8 },
});
