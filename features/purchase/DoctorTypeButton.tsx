import { StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { ThemedText } from '@/ui/ThemedText';
import { ChoiceTile } from './ChoiceTile';
import { PointBadge } from './PointBadge';

interface Props {
  title: string;
  badge: string;
  selected: boolean;
  /** The choice leads to another screen first. */
  hasChevron?: boolean;
  onPress: () => void;
}

export function DoctorTypeButton({ title, badge, selected, hasChevron, onPress }: Props) {
  const color = selected ? 'white' : 'gray2';
  return (
    <ChoiceTile label={`${title} ${badge}`} selected={selected} onPress={onPress}>
      <View style={styles.title}>
        <ThemedText weight="bold" size="m1" color={color} align="center">
          {title}
        </ThemedText>
        {hasChevron && <ChevronRightIcon size={16} color={color} />}
      </View>
      <PointBadge>{badge}</PointBadge>
    </ChoiceTile>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center' },
});
