import { StyleSheet, type TouchableOpacityProps } from 'react-native';
import { ChoiceRow } from './ChoiceRow';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

interface Props extends TouchableOpacityProps {
  /** One choice at a time */
  single?: boolean;
  isChosen: boolean;
  children: string;
}

/** An entry of a list to choose from. */
export function ChoiceItem({ single = false, isChosen, children, style, ...touchableProps }: Props) {
  return (
    <Touchable
      accessibilityRole={single ? 'radio' : 'checkbox'}
      aria-checked={isChosen}
      {...touchableProps}
      style={[styles.row, style]}
    >
      <ChoiceRow single={single} isActive={isChosen}>
        <ThemedText style={styles.label}>{children}</ThemedText>
      </ChoiceRow>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, justifyContent: 'center' },
  label: { flex: 1 },
});
