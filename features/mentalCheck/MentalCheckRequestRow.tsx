import { StyleSheet, View } from 'react-native';
import type { MentalCheckRequest } from '@/api/rails/mentalCheck';
import { localeDate } from '@/app/helpers/localeDates';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { FuriText } from '@/ui/FuriText';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { Touchable } from '@/ui/Touchable';
import { listTexts } from './texts';

interface Props {
  mentalCheck: MentalCheckRequest;
  onClickItem: (mentalCheck: MentalCheckRequest) => void;
  isShowFuri: boolean;
}

/** A request with its deadline. */
export function MentalCheckRequestRow({ mentalCheck, onClickItem, isShowFuri }: Props) {
  const texts = useScreenTexts(listTexts, 'en');
  const { mental_request_title, start_time, end_time, rquester_name } = mentalCheck;
  const sent = `${texts.startDate}：${localeDate(start_time, texts.dates)} / ${texts.requester}：${rquester_name ?? ''}`;
  const due = `${texts.deadlineForReply}：${localeDate(end_time, texts.dates)}`;
  return (
    <Touchable
      accessibilityLabel={`${mental_request_title} ${due}`}
      onPress={() => onClickItem(mentalCheck)}
      style={styles.row}
    >
      <FuriText text={sent} size="s3" color="gray3" showFuri={isShowFuri} />
      <View style={styles.title}>
        <View style={styles.titleText}>
          <FuriText text={mental_request_title} weight="bold" showFuri={isShowFuri} />
        </View>
        <ChevronRightIcon color="gray3" size={20} />
      </View>
      <FuriText text={due} size="s3" weight="bold" color="red" align="right" showFuri={isShowFuri} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingVertical: 12 },
  title: { flexDirection: 'row', alignItems: 'center' },
  titleText: { flex: 1 },
});
