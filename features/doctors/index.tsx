import { createStack } from '@/ui/createStack';
import { Profile } from './Profile';
import { SearchCondition } from './SearchCondition';
import { SearchResult } from './SearchResult';

/** The search for a doctor. */
export default createStack<'Doctor'>({
  SearchCondition: {
    component: SearchCondition,
    initialParams: { specialties: [], genders: [], favorites: [], doctorSortTypes: [] },
  },
  SearchResult,
  Profile,
});
