import type { ReactNode } from 'react';
import { Animated, Platform, StyleSheet, View, type GestureResponderHandlers } from 'react-native';
import { primaryTheme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';

/** The part at the top of the sheet that belongs to its grab bar, px */
export const barRoom = 38;

interface Props {
  /** From its top edge, when it is open, to the bottom of the screen, px */
  height: number;
  top: Animated.Value;
  panHandlers: GestureResponderHandlers;
  /** What the sheet holds, for people who can't see its bar */
  label: string;
  isFull: boolean;
  onPressBar: () => void;
  children: ReactNode;
}

/** A white sheet over the lower part of the screen; its bar moves it, dragged or tapped. */
export function DraggableSheet({ height, top, panHandlers, label, isFull, onPressBar, children }: Props) {
  return (
    <Animated.View {...panHandlers} style={[styles.sheet, { height, transform: [{ translateY: top }] }]}>
      {/* The map has no other heading. A phone would take the button for a part of a named one. */}
      <View role="heading" accessibilityLabel={Platform.OS === 'web' ? label : undefined}>
        <Touchable
          accessibilityLabel={label}
          aria-expanded={isFull}
          activeOpacity={0.6}
          onPress={onPressBar}
          style={styles.grip}
        >
          <View style={styles.bar} />
        </Touchable>
      </View>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    top: 0,
    width: '100%',
    paddingHorizontal: 16,
    borderTopLeftRadius: primaryTheme.cornerRadius.l,
    borderTopRightRadius: primaryTheme.cornerRadius.l,
    backgroundColor: '#fff',
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.1)',
    userSelect: 'none',
  },
  grip: { height: barRoom, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 60, height: 6, borderRadius: 3, backgroundColor: '#e0e0e0' },
});
