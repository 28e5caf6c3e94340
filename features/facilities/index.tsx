import { createStack } from '@/ui/createStack';
import { DrugstoreDetail } from './DrugstoreDetail';
import { DrugstoreSearchCondition } from './DrugstoreSearchCondition';
import { HospitalDetail } from './HospitalDetail';
import { HospitalSearchCondition } from './HospitalSearchCondition';
import { HospitalSearchKeyword } from './HospitalSearchKeyword';
import { HospitalSearchKeywordResult } from './HospitalSearchKeywordResult';
import { SearchResult } from './SearchResult';

/** The search for hospitals and drugstores. */
export default createStack<'Location'>({
  SearchResult,
  HospitalSearchCondition,
  HospitalSearchKeyword,
  HospitalDetail,
  HospitalSearchKeywordResult,
  DrugstoreSearchCondition,
  DrugstoreDetail,
});
