import { SectionList, type SectionListProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTopRoom } from './topBar';

interface Props<Item, Section> extends SectionListProps<Item, Section> {
  /** The tab bar stands over the end of the list. */
  tabBar?: boolean;
}

export function PageSectionList<Item, Section>({ tabBar = false, ...listProps }: Props<Item, Section>) {
  const insets = useSafeAreaInsets();
  const topRoom = useTopRoom();
  return (
    <SectionList
      {...listProps}
      stickySectionHeadersEnabled={false}
      contentContainerStyle={{
        paddingTop: topRoom,
        paddingBottom: tabBar ? 100 : 16 + insets.bottom,
        paddingHorizontal: 16,
      }}
    />
  );
}
