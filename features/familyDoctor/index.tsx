import { createStack } from '@/ui/createStack';
import { Placeholder } from '@/ui/Placeholder';

/** The hospitals that each member has chosen for good. */
export default createStack(
  {
    FamilyDoctorTermsOfUse: Placeholder,
    FamilyDoctorManagement: Placeholder,
    FamilyDoctorOnlineApprove: Placeholder,
    FamilyDoctorDetail: Placeholder,
    SearchResult: { component: Placeholder, initialParams: { facilityType: 'hospital' } },
    HospitalSearchCondition: {
      component: Placeholder,
      initialParams: { specialties: [], weekdays: [], hours: [], hospital_type: '' },
    },
    HospitalSearchKeyword: { component: Placeholder, initialParams: { keyword: '' } },
    HospitalSearchKeywordResult: Placeholder,
  },
  { gestureEnabled: false },
);
