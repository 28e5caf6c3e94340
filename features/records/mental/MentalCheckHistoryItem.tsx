import { StyleSheet, View } from 'react-native';
import type { MentalCheckHistory } from '@/api/rails/mentalCheck';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { avatarImage } from '@/ui/avatarImage';
import { CardSurface } from '@/ui/CardSurface';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { resultTexts } from './texts';

interface Props {
  mentalCheck: MentalCheckHistory;
  onClinckRecord: (mentalCheck: MentalCheckHistory) => void;
}

/** An observation that a member has answered. */
export function MentalCheckHistoryItem({ mentalCheck, onClinckRecord }: Props) {
  const texts = useScreenTexts(resultTexts, 'en');
  const { start_time, rquester_name, respond_date, avatar_url, is_high_stress } = mentalCheck;
  return (
    <CardSurface
      onPress={() => onClinckRecord(mentalCheck)}
      style={[styles.card, is_high_stress && styles.highStress]}
    >
      <ThemedText size="s3" color="gray3">
        {`${texts.startDate}：${start_time} / ${texts.requester}：${rquester_name ?? ''}`}
      </ThemedText>
      <View style={styles.row}>
        <ShadowAvatar size={40} image={avatarImage(avatar_url)} />
        <View style={styles.texts}>
          <ThemedText weight="bold">{mentalCheck.mental_request_title}</ThemedText>
          <ThemedText size="m1" color="gray3">
            {respond_date + texts.toPlay}
          </ThemedText>
        </View>
      </View>
    </CardSurface>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderWidth: 2, borderColor: primaryTheme.color.green5 },
  highStress: { borderColor: primaryTheme.color.yellow1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
});
