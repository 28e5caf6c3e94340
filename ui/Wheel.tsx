import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  AccessibilityInfo,
  FlatList,
  Platform,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import type { SelectorItem } from '@/app/selectorItem';
import { onNotch } from '@/platform/wheelNotches';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';

const rowHeight = 44;
const visibleRows = 5;

interface Props<Item> {
  items: readonly Item[];
  /** The position at which the wheel opens. */
  defaultIndex?: number;
  /** Told each new entry at which the wheel comes to rest. */
  onSettle: (item: Item) => void;
  /** Told when the wheel begins to turn and when it has come to rest. */
  onTurning?: (isTurning: boolean) => void;
  accessibilityLabel?: string;
}

/** The entry that follows is the one below. */
const steps: Partial<Record<string, 1 | -1>> = {
  ArrowDown: 1,
  ArrowRight: 1,
  increment: 1,
  ArrowUp: -1,
  ArrowLeft: -1,
  decrement: -1,
};

/**
 * A turning list of labels whose middle entry is the picked one; a tap turns it to an entry. To a keyboard and a
 * screen reader it is one element with a value: entries that took the focus would turn it as it passes by.
 */
export function Wheel<Item extends SelectorItem>({
  items,
  defaultIndex = 0,
  onSettle,
  onTurning,
  accessibilityLabel,
}: Props<Item>) {
  const frame = useRef<ViewInstance>(null);
  const list = useRef<FlatList<Item>>(null);
  const settled = useRef(defaultIndex);
  const [shown, setShown] = useState(defaultIndex);
  const [snaps, setSnaps] = useState(false);
  const growth = Math.min(useWindowDimensions().fontScale, oneLine.maxFontSizeMultiplier);
  // A small phone shows twelve letters of `oneLine` side by side.
  const isLong = items.some(({ label }) => label.length * growth > 12);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  function settle(index: number) {
    const item = items[index];
    if (index === settled.current || !item) return;
    settled.current = index;
    setShown(index);
    onSettle(item);
  }

  function turn(step: 1 | -1) {
    const index = settled.current + step;
    if (!items[index]) return;
    settle(index);
    list.current?.scrollToOffset({ offset: rowHeight * index, animated: false });
    // Android tells no change of a value in words.
    if (Platform.OS === 'android') AccessibilityInfo.announceForAccessibility(items[index].label);
  }

  // A notch of a mouse's wheel would pass over an entry.
  const turnByNotch = useEffectEvent(turn);
  useEffect(() => onNotch(frame.current, 1.5 * rowHeight, (step) => turnByNotch(step)), []);

  const keys = {
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const step = steps[event.key];
      if (!step) return;
      event.preventDefault();
      turn(step);
    },
  };
  return (
    <View
      ref={frame}
      style={styles.wheel}
      accessible
      tabIndex={0}
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      aria-valuetext={items[shown]?.label}
      aria-valuenow={shown}
      aria-valuemax={items.length - 1}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => {
        const step = steps[nativeEvent.actionName];
        if (step) turn(step);
      }}
      {...(keys as object)}
    >
      <View style={styles.window} pointerEvents="none" />
      <FlatList
        ref={list}
        style={snaps && inBrowser.snapping}
        contentContainerStyle={styles.content}
        tabIndex={-1}
        importantForAccessibility="no-hide-descendants"
        data={items}
        keyExtractor={(item, index) => `${index} ${item.value}`}
        getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
        initialScrollIndex={defaultIndex}
        {...(Platform.OS === 'web' && { initialNumToRender: items.length, windowSize: items.length })}
        showsVerticalScrollIndicator={false}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        scrollEventThrottle={16}
        // A browser doesn't tell when its scrolling ends, so rest is when no more movement comes.
        onScroll={({ nativeEvent }) => {
          const index = Math.round(nativeEvent.contentOffset.y / rowHeight);
          clearTimeout(rest.current);
          if (index !== settled.current) onTurning?.(true);
          rest.current = setTimeout(() => {
            settle(index);
            onTurning?.(false);
            setSnaps(true);
          }, 120);
        }}
        renderItem={({ item, index }) => (
          <Pressable
            style={[styles.row, inBrowser.row]}
            tabIndex={-1}
            onPress={() => list.current?.scrollToOffset({ offset: rowHeight * index })}
          >
            <ThemedText {...(isLong ? twoLines : oneLine)}>{item.label}</ThemedText>
          </Pressable>
        )}
      />
    </View>
  );
}

// Larger letters than these would leave the row.
const oneLine = { size: 'l1', numberOfLines: 1, maxFontSizeMultiplier: 1.5 } as const;
/** Answers of a questionnaire may begin alike. */
const twoLines = { size: 'm1', numberOfLines: 2, align: 'center', maxFontSizeMultiplier: 1.2 } as const;

const styles = StyleSheet.create({
  wheel: { height: rowHeight * visibleRows },
  window: {
    position: 'absolute',
    top: rowHeight * Math.floor(visibleRows / 2),
    left: 0,
    right: 0,
    height: rowHeight,
    borderRadius: primaryTheme.cornerRadius.s,
    // With forced colours the ground goes, and the border is drawn.
    borderWidth: 2,
    borderColor: 'transparent',
    backgroundColor: primaryTheme.color.gray6,
  },
  content: { paddingVertical: rowHeight * Math.floor(visibleRows / 2) },
  row: { height: rowHeight, alignItems: 'center', justifyContent: 'center' },
});

// The browser's way to `snapToInterval`. Safari goes back to the entry at which it snapped first whenever rows are added:
// all of them are drawn at once, and none holds the wheel before it has come to rest at its own entry.
const inBrowser = (Platform.OS === 'web'
  ? { snapping: { scrollSnapType: 'y mandatory' }, row: { scrollSnapAlign: 'center' } }
  : {}) as unknown as { snapping?: ViewStyle; row?: ViewStyle };
