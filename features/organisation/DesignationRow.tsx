import { StyleSheet, View } from 'react-native';
import { ChoiceRow } from '@/ui/ChoiceRow';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  children: string;
  /** Leads to a further list in place of being chosen. */
  hasArrow?: boolean;
  isActive?: boolean;
  mode?: 'single' | 'multiple';
}

/** A department's name with what a tap on it does. */
export const DesignationRow = ({ children, hasArrow = false, isActive, mode }: Props) => (
  <View style={styles.row}>
    <ThemedText weight="bold" style={styles.name}>
      {children}
    </ThemedText>
    {hasArrow ? (
      <ChevronRightIcon size={20} color="gradient" />
    ) : (
      <ChoiceRow single={mode === 'single'} isActive={isActive} />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 36 },
  name: { flex: 1, marginEnd: 8 },
});
