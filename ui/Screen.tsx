import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BusyOverlay } from './BusyOverlay';
import { primaryTheme } from './theme';

interface Props {
  /** The top bar: over the content, or above it when it is a `TitleHeader` with `inline` */
  header?: ReactNode;
  background?: 'white' | 'gray6' | 'gray9';
  /** Something runs that must be waited for: nothing can be pressed. */
  isBusy?: boolean;
  /**
   * `HeroPage`, `ScrollContainer`, `PageList` and `PageSectionList` leave room for the phone's bars; `header`
   * tells the last three of a bar that floats.
   */
  children?: ReactNode;
}

/** The frame of a screen. */
export function Screen({ header, background = 'white', isBusy = false, children }: Props) {
  return (
    <View style={[styles.page, { backgroundColor: primaryTheme.color[background] }]}>
      {header}
      {children}
      {isBusy && <BusyOverlay />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
