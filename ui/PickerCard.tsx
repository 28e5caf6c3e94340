import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack } from '@/app/navigation';
import { dialogKeys } from './dialogKeys';
import { SectionTitle } from './SectionTitle';
import { TextButton } from './TextButton';
import { primaryTheme } from './theme';

interface Props {
  title?: string;
  texts: { cancel: string; choose: string };
  /** Left out while there is nothing to answer. */
  onChoose?: () => void;
  children: ReactNode;
}

/** The card of a picker route over the dimmed screen; "cancel" goes back and answers nothing. */
export function PickerCard({ title, texts, onChoose, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  // Android would read the title twice.
  const label = Platform.OS === 'web' ? title : undefined;
  return (
    <View style={[styles.backdrop, { paddingTop: top + 16, paddingBottom: bottom + 16 }]}>
      <View style={styles.card} role="dialog" aria-label={label} {...dialogKeys}>
        {!!title && <SectionTitle color="primary">{title}</SectionTitle>}
        {children}
        <View style={styles.buttons}>
          <TextButton onPress={goBack}>{texts.cancel}</TextButton>
          <TextButton disabled={!onChoose} style={!onChoose && styles.waiting} onPress={onChoose}>
            {texts.choose}
          </TextButton>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {
    width: '100%',
    maxWidth: 480,
    maxHeight: '100%',
    padding: 16,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.white,
  },
  waiting: { opacity: 0.4 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 8 },
});
