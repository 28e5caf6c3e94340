import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTopBarRoom } from './topBar';

export interface PageListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
  /** A floating header covers the top of the list. */
  header?: boolean;
  /** The tab bar covers the bottom of the list. */
  tabBar?: boolean;
  /** Narrow sides, for compact rows. */
  column?: boolean;
}

/** A list that leaves room for the bars over it; `PageList` also leaves room for the status bar. */
export function BarePageList<Item>({
  header = false,
  tabBar = false,
  column = false,
  topInset = 0,
  ...listProps
}: PageListProps<Item> & { topInset?: number }) {
  const { bottom } = useSafeAreaInsets();
  const topRoom = useTopBarRoom();
  const side = column ? 8 : 0;
  return (
    <FlatList
      {...listProps}
      contentContainerStyle={{
        paddingTop: (header ? topRoom : 0) + side + topInset,
        paddingBottom: tabBar ? 40 : side + bottom,
        paddingHorizontal: side || 16,
      }}
    />
  );
}
