import { Placeholder } from '@/ui/Placeholder';
import { TabHeader } from './TabHeader';
import { useDiseaseList } from './useDiseaseList';

/** Where the features will have their cards. */
export function HomeTabScreen() {
  useDiseaseList();
  return <Placeholder header={<TabHeader />} />;
}
