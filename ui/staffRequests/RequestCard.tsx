import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FuriText } from '@/ui/FuriText';
import { heading } from '@/ui/heading';
import { KeyboardAwareScrollView } from '@/ui/KeyboardAwareScrollView';
import { primaryTheme, type ColorToken } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { useKeyboardHeight } from '@/ui/useKeyboardHeight';

interface Button {
  label: string;
  disabled?: boolean;
  disabledColor?: ColorToken;
  onPress: () => void;
}

interface Props {
  title: string;
  buttons: readonly Button[];
  cancel: Button;
  showFuri: boolean;
  children: ReactNode;
}

/** One step of a request: a card with its buttons, and the way out apart from it. */
export function RequestCard({ title, buttons, cancel, showFuri, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  return (
    <View style={[styles.screen, { paddingTop: top + 16, paddingBottom: Math.max(bottom, keyboard) + 16 }]}>
      <View style={[styles.card, styles.step]}>
        {/* The title scrolls along: above a keyboard, large letters left no room for what is written. */}
        <KeyboardAwareScrollView style={styles.body}>
          <View style={styles.title} {...heading(title)}>
            <FuriText weight="bold" color="gray2" align="center" showFuri={showFuri}>
              {title}
            </FuriText>
          </View>
          <View>{children}</View>
        </KeyboardAwareScrollView>
        <View style={styles.buttons}>
          {buttons.map((button, index) => (
            <View key={button.label} style={[styles.button, index > 0 && styles.divided]}>
              <CardButton {...button} showFuri={showFuri} />
            </View>
          ))}
        </View>
      </View>
      <View style={styles.card}>
        <CardButton {...cancel} showFuri={showFuri} />
      </View>
    </View>
  );
}

function CardButton({
  label,
  disabled,
  disabledColor = 'gray2',
  onPress,
  showFuri,
}: Button & { showFuri: boolean }) {
  return (
    <Touchable accessibilityLabel={label} disabled={disabled} onPress={onPress} style={styles.label}>
      <FuriText weight="bold" color={disabled ? disabledColor : 'primary'} align="center" showFuri={showFuri}>
        {label}
      </FuriText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  card: { borderRadius: primaryTheme.cornerRadius.m, backgroundColor: '#fff' },
  step: { flexShrink: 1 },
  title: { paddingVertical: 16 },
  body: { flexGrow: 0, flexShrink: 1, paddingHorizontal: 16 },
  buttons: {
    flexDirection: 'row',
    marginTop: 16,
    borderTopWidth: 1,
    borderTopColor: primaryTheme.color.gray6,
  },
  button: { flex: 1 },
  divided: { borderStartWidth: 1, borderStartColor: primaryTheme.color.gray6 },
  label: { minHeight: 50, justifyContent: 'center', padding: 8 },
});
