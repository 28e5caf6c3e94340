import { SectionList, type SectionListProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTopBarRoom } from './topBar';

interface Props<Item, Section> extends SectionListProps<Item, Section> {
  /** A floating top bar stands over the list. */
  header?: boolean;
  /** The tab bar stands over the end of the list. */
  tabBar?: boolean;
}

export function PageSectionList<Item, Section>({
  header = false,
  tabBar = false,
  ...listProps
}: Props<Item, Section>) {
  const insets = useSafeAreaInsets();
  const topRoom = useTopBarRoom();
  return (
    <SectionList
      {...listProps}
      stickySectionHeadersEnabled={false}
      contentContainerStyle={{
        paddingTop: insets.top + (header ? topRoom : 0),
        paddingBottom: tabBar ? 100 : 16 + insets.bottom,
        paddingHorizontal: 16,
      }}
    />
  );
}
