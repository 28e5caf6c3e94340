import { createStack } from '@/ui/createStack';
import { Placeholder } from '@/ui/Placeholder';

/** The search for a doctor. */
export default createStack({
  SearchCondition: {
    component: Placeholder,
    initialParams: { specialties: [], genders: [], favorites: [], doctorSortTypes: [] },
  },
  SearchResult: Placeholder,
  Profile: Placeholder,
});
