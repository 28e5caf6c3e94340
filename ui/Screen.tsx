import { useMemo, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BusyOverlay } from './BusyOverlay';
import { primaryTheme } from './theme';
import { HighBarContext } from './topBar';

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
  const [height, setHeight] = useState(0);
  const bar = useMemo(() => ({ height, setHeight }), [height]);
  return (
    <View style={[styles.page, { backgroundColor: primaryTheme.color[background] }]}>
      <HighBarContext value={bar}>
        {header}
        {children}
      </HighBarContext>
      {isBusy && <BusyOverlay />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
