import { createStack } from '@/ui/createStack';
import { Placeholder } from '@/ui/Placeholder';

/** The search for hospitals and drugstores. */
export default createStack({
  SearchResult: { component: Placeholder, initialParams: { facilityType: 'hospital' } },
  HospitalSearchCondition: {
    component: Placeholder,
    initialParams: { specialties: [], weekdays: [], hours: [], hospital_type: '' },
  },
  HospitalSearchKeyword: { component: Placeholder, initialParams: { keyword: '' } },
  HospitalDetail: Placeholder,
  HospitalSearchKeywordResult: Placeholder,
  DrugstoreSearchCondition: {
    component: Placeholder,
    initialParams: { drugstoreTypes: [], weekdays: [], keyword: '' },
  },
  DrugstoreDetail: Placeholder,
});
