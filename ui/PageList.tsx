import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BarePageList, type PageListProps } from './BarePageList';

/** A screen's list, with room for the status bar and the bars over it. */
export function PageList<Item>(props: PageListProps<Item>) {
  return <BarePageList {...props} topInset={useSafeAreaInsets().top} />;
}
