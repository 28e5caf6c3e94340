import { StyleSheet, View, type TouchableOpacityProps } from 'react-native';
import { CheckIcon } from '@/ui/icons/CheckIcon';
import { Gradient } from './Gradient';
import type { FontWeightToken } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

interface Props extends TouchableOpacityProps {
  isActive: boolean;
  hasCheckbox?: boolean;
  weight?: FontWeightToken;
  children: string;
}

/** A text that switches something on and off, with a box that shows which. */
export function CheckTextButton({ isActive, hasCheckbox, weight, children, ...touchableProps }: Props) {
  return (
    <Gradient color="white" style={styles.area}>
      <Touchable
        accessibilityRole="checkbox"
        accessibilityLabel={children}
        aria-checked={isActive}
        {...touchableProps}
        style={styles.row}
      >
        {hasCheckbox && (
          <View style={[styles.box, isActive && styles.ticked]}>
            {isActive && <CheckIcon size={14} color="white" />}
          </View>
        )}
        <ThemedText size="m1" color="gray2" weight={weight}>
          {children}
        </ThemedText>
      </Touchable>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  area: { flexDirection: 'row', alignItems: 'center', borderRadius: 12, paddingTop: 4, paddingBottom: 11 },
  // Tall enough for a finger; the margins keep the text in its place.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    marginTop: -22,
    marginBottom: 6,
  },
  box: {
    width: 18,
    height: 18,
    marginEnd: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 1,
    borderColor: '#e0e0e0',
    backgroundColor: '#fff',
  },
  ticked: { borderColor: '#e77453', backgroundColor: '#e77453' },
});
