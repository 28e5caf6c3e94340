import { StyleSheet, View } from 'react-native';
import { CheckIcon } from '@/ui/icons/CheckIcon';

interface Props {
  isActive: boolean;
  /** A round mark, where only one can be chosen. */
  single?: boolean;
  /** Of a square one, px */
  size?: number;
}

/** The mark of an option that can be chosen. */
export function CheckBox({ isActive, single = false, size = 20 }: Props) {
  if (single) {
    return (
      <View style={[styles.box, styles.round, isActive && styles.roundActive]}>
        {isActive && <View style={styles.dot} />}
      </View>
    );
  }
  return (
    <View
      style={[
        styles.box,
        { width: size, height: size, borderRadius: size / 5 },
        isActive ? styles.ticked : styles.unticked,
      ]}
    >
      {isActive && <CheckIcon color="white" size={size} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 20, height: 20, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  round: { borderRadius: 10, borderWidth: 1, borderColor: '#bdbdbd' },
  roundActive: { borderWidth: 2, borderColor: '#54a1c5' },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: '#54a1c5' },
  ticked: { backgroundColor: '#54a1c5' },
  unticked: { borderWidth: 1, borderColor: '#e0e0e0' },
});
