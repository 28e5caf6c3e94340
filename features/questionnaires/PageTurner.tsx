import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { BackArrowIcon } from '@/ui/icons/BackArrowIcon';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { listTexts } from './texts';

interface Props {
  /** Absent on the first page */
  showPrevious?: () => void;
  /** Absent on the last page */
  showNext?: () => void;
}

/** Leads through the pages of a list that has more than one. */
export function PageTurner({ showPrevious, showNext }: Props) {
  const texts = useScreenTexts(listTexts);
  if (!showPrevious && !showNext) return null;
  const button = (label: string, onPress: (() => void) | undefined, icon: React.ReactNode) => (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      activeOpacity={0.8}
      disabled={!onPress}
      onPress={onPress}
      hitSlop={6}
      style={[styles.button, !onPress && styles.disabled]}
    >
      {icon}
    </TouchableOpacity>
  );
  return (
    <View style={styles.row}>
      {button(texts.previous, showPrevious, <BackArrowIcon size={24} color={color(showPrevious)} />)}
      {button(texts.next, showNext, <ChevronRightIcon size={30} color={color(showNext)} />)}
    </View>
  );
}

const color = (isEnabled: unknown) => (isEnabled ? 'gradient' : '#bdbdbd');

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginStart: 'auto' },
  button: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
  disabled: { backgroundColor: '#e0e0e0' },
});
