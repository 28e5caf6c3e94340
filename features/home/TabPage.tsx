import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { TabHeader } from './TabHeader';

interface Props {
  isBusy?: boolean;
  /** The page can be pulled down for it. */
  refresh?: () => void;
  /** Floats over the page. */
  over?: ReactNode;
  /** The cards, one below the other */
  children?: ReactNode;
}

/** The frame of the four tabs. */
export function TabPage({ isBusy, refresh, over, children }: Props) {
  return (
    <Screen background="gray6" header={<TabHeader />} isBusy={isBusy}>
      {over}
      <ScrollContainer tabBar pullToRefresh={refresh}>
        <View style={styles.column}>{children}</View>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({ column: { gap: 16, padding: 8 } });
