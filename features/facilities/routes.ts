import type { HospitalRecord } from '@/api/rails/hospitals';
import type { FacilityItem, FacilityType } from '@/app/facility';
import type { SelectorItem } from '@/app/selectorItem';

export interface FacilitySearch {
  facilityType?: FacilityType;
  /** The tab that is open; the screen sets it. */
  tab?: FacilityType;
  specialties?: SelectorItem[];
  weekdays?: SelectorItem[];
  hours?: SelectorItem[];
  /** "0" hospitals and clinics, "1" hospitals, "2" clinics */
  hospital_type?: string;
  keyword?: string;
  drugstoreTypes?: SelectorItem[];
  /** The member for whom a family doctor is chosen */
  forFamilyDoctor?: number;
  isFromFamilyDoctorOnline?: boolean;
}

declare module '@/app/routes' {
  interface Routes {
    'Location/SearchResult': FacilitySearch | undefined;
    'FamilyDoctor/SearchResult': FacilitySearch | undefined;
    'Location/HospitalSearchCondition': FacilitySearch | undefined;
    'Location/HospitalSearchKeyword': { keyword?: string; forFamilyDoctor?: number } | undefined;
    'Location/HospitalSearchKeywordResult': { keyword: string; forFamilyDoctor?: number };
    'Location/HospitalDetail': { hospital: HospitalRecord };
    'Location/DrugstoreSearchCondition': FacilitySearch | undefined;
    'Location/DrugstoreDetail': { drugstore: FacilityItem };
  }
}
