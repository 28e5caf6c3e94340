import { useMemo, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BusyOverlay } from './BusyOverlay';
import { ButtonBarContext } from './buttonBar';
import { primaryTheme } from './theme';
import { TopBarContext } from './topBar';

interface Props {
  /** The top bar, which floats over the content */
  header?: ReactNode;
  /** The bar, a `TitleHeader`, takes its own place above the content. */
  inlineHeader?: boolean;
  background?: 'white' | 'gray6' | 'gray9';
  /** Something runs that must be waited for: nothing can be pressed. */
  isBusy?: boolean;
  /** `HeroPage`, `ScrollContainer`, `PageList` and `PageSectionList` leave room for the bars over them. */
  children?: ReactNode;
}

/** The frame of a screen. */
export function Screen({
  header,
  inlineHeader = false,
  background = 'white',
  isBusy = false,
  children,
}: Props) {
  const [height, setHeight] = useState(0);
  const kind = header ? (inlineHeader ? 'inline' : 'floating') : undefined;
  const bar = useMemo(() => ({ kind, height, setHeight }) as const, [kind, height]);
  const [buttonHeight, setButtonHeight] = useState(0);
  const buttons = useMemo(() => ({ height: buttonHeight, setHeight: setButtonHeight }), [buttonHeight]);
  return (
    <View style={[styles.page, { backgroundColor: primaryTheme.color[background] }]}>
      <TopBarContext value={bar}>
        {header}
        <ButtonBarContext value={buttons}>{children}</ButtonBarContext>
      </TopBarContext>
      {isBusy && <BusyOverlay />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
