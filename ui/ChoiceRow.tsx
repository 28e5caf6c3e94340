import { StyleSheet, View, type ViewProps } from 'react-native';
import { CheckIcon } from '@/ui/icons/CheckIcon';
import { primaryTheme } from './theme';

interface Props extends ViewProps {
  /** A round marker, for a list with one choice; square otherwise. */
  single?: boolean;
  isActive?: boolean;
}

/** The content of a list row behind its marker. */
export function ChoiceRow({ single = false, isActive = false, children, style, ...viewProps }: Props) {
  return (
    <View {...viewProps} style={[styles.row, style]}>
      {single ? (
        <View style={[styles.marker, styles.round]}>{isActive && <View style={styles.dot} />}</View>
      ) : (
        <View style={[styles.marker, isActive ? styles.ticked : styles.unticked]}>
          {isActive && <CheckIcon color="white" size={20} />}
        </View>
      )}
      {children}
    </View>
  );
}

const { primary, gray4 } = primaryTheme.color;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  marker: {
    width: 20,
    height: 20,
    marginEnd: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: primary,
  },
  round: { borderWidth: 2, borderRadius: 10 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: primary },
  ticked: { borderRadius: 2, backgroundColor: primary },
  unticked: { borderRadius: 2, borderWidth: 2, borderColor: gray4 },
});
