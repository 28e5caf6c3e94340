import { createStack } from '@/ui/createStack';
import { lazyScreen } from '@/ui/lazyScreen';
import { FamilyDoctorDetail } from './FamilyDoctorDetail';
import { FamilyDoctorManagement } from './FamilyDoctorManagement';
import { FamilyDoctorOnlineApprove } from './FamilyDoctorOnlineApprove';
import { FamilyDoctorTermsOfUse } from './FamilyDoctorTermsOfUse';

/** The hospitals that each member has chosen for good. */
export default createStack<'FamilyDoctor'>(
  {
    FamilyDoctorTermsOfUse,
    FamilyDoctorManagement,
    FamilyDoctorOnlineApprove,
    FamilyDoctorDetail,
    SearchResult: lazyScreen(() => import('@/features/facilities/SearchResult'), 'SearchResult'),
    HospitalSearchCondition: lazyScreen(
      () => import('@/features/facilities/HospitalSearchCondition'),
      'HospitalSearchCondition',
    ),
    HospitalSearchKeyword: lazyScreen(
      () => import('@/features/facilities/HospitalSearchKeyword'),
      'HospitalSearchKeyword',
    ),
    HospitalSearchKeywordResult: lazyScreen(
      () => import('@/features/facilities/HospitalSearchKeywordResult'),
      'HospitalSearchKeywordResult',
    ),
  },
  { gestureEnabled: false },
);
