import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  page: number;
  pages: number;
  /** The places of the rows in sight, and how many there are in all */
  first: number;
  last: number;
  total: number;
  /** Shows these places. */
  hasRange?: boolean;
  onPage: (page: number) => void;
}

/** Turns the pages of a list. */
export function ListPager({ page, pages, first, last, total, hasRange = false, onPage }: Props) {
  return (
    <View style={styles.row}>
      {hasRange && (
        <ThemedText size="m1" color="gray2" style={styles.range}>
          {`${first} - ${last} | ${total}`}
        </ThemedText>
      )}
      <Turn label="前のページ" isBack disabled={page <= 1} onPress={() => onPage(page - 1)} />
      <Turn label="次のページ" disabled={page >= pages} onPress={() => onPage(page + 1)} />
    </View>
  );
}

interface TurnProps {
  label: string;
  isBack?: boolean;
  disabled: boolean;
  onPress: () => void;
}

const Turn = ({ label, isBack = false, disabled, onPress }: TurnProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={disabled}
    onPress={onPress}
    style={[styles.turn, isBack && styles.back]}
  >
    <ChevronRightIcon size={28} color={disabled ? 'gray5' : 'primary'} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  range: { flex: 1 },
  turn: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  back: { transform: [{ scaleX: -1 }] },
});
