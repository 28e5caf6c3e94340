import { StyleSheet, View } from 'react-native';
import type { ConsultationPriceTier } from '@/api/rails/doctors';
import { StarIcon } from '@/ui/icons/StarIcon';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { ChoiceTile } from './ChoiceTile';
import { badgeText, PointBadge } from './PointBadge';

interface Props {
  tier: ConsultationPriceTier;
  selected: boolean;
  onPress: () => void;
}

/** The doctors that a price admits, and how soon they answer. */
export function TierButton({ tier, selected, onPress }: Props) {
  const { doctor_minimum_rating: minimum, priority, total_fee } = tier;
  const rating = minimum > 0 ? `${minimum.toFixed(1)}以上` : '指定なし';
  const urgency = `優先度 : ${priority === 1 ? '低' : '中'}`;
  const badge = badgeText(total_fee);
  const color = selected ? 'white' : 'gray2';
  return (
    <ChoiceTile label={`評価 ${rating} ${urgency} ${badge}`} selected={selected} onPress={onPress}>
      <View style={styles.rating}>
        <ThemedText weight="bold" size="s3" color={color}>
          評価
        </ThemedText>
        <View style={styles.minimum}>
          {minimum > 0 && <StarIcon size={12} color={selected ? 'white' : 'gradient'} />}
          <ThemedText weight="bold" size="m1" color={color}>
            {rating}
          </ThemedText>
        </View>
      </View>
      <View style={[styles.rule, { backgroundColor: primaryTheme.color[selected ? 'white' : 'gray4'] }]} />
      <ThemedText size="s3" color={color}>
        {urgency}
      </ThemedText>
      <PointBadge>{badge}</PointBadge>
    </ChoiceTile>
  );
}

const styles = StyleSheet.create({
  rating: { alignItems: 'center' },
  minimum: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  rule: { width: '80%', height: StyleSheet.hairlineWidth },
});
