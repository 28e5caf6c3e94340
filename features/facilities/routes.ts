import type { HospitalRecord } from '@/api/rails/hospitals';
import type { SelectorItem } from '@/app/selectorItem';

type FacilitySearch =
  | {
      facilityType?: 'hospital' | 'drugstore';
      specialties?: SelectorItem[];
      weekdays?: SelectorItem[];
      hours?: SelectorItem[];
      hospital_type?: string;
      keyword?: string;
      drugstoreTypes?: SelectorItem[];
      isFromFamilyDoctorOnline?: boolean;
    }
  | undefined;

declare module '@/app/routes' {
  interface Routes {
    'Location/SearchResult': FacilitySearch;
    'FamilyDoctor/SearchResult': FacilitySearch;
    HospitalSearchCondition: FacilitySearch;
    HospitalSearchKeyword: { keyword?: string } | undefined;
    HospitalSearchKeywordResult: { keyword: string };
    HospitalDetail: { hospital: HospitalRecord };
    DrugstoreSearchCondition: FacilitySearch;
    DrugstoreDetail: { drugstore: object };
  }
}
