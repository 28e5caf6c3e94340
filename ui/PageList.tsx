import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTopRoom } from './topBar';

export interface PageListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
  /** The tab bar covers the bottom of the list. */
  tabBar?: boolean;
  /** Narrow sides, for compact rows. */
  column?: boolean;
}

/** A screen's list, with room for the bars over it. */
export function PageList<Item>({ tabBar = false, column = false, ...listProps }: PageListProps<Item>) {
  const { bottom } = useSafeAreaInsets();
  const topRoom = useTopRoom();
  const side = column ? 8 : 0;
  return (
    <FlatList
      {...listProps}
      contentContainerStyle={{
        paddingTop: topRoom + side,
        paddingBottom: tabBar ? 40 : side + bottom,
        paddingHorizontal: side || 16,
      }}
    />
  );
}
