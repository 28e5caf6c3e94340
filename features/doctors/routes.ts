import type { DoctorSort } from '@/api/rails/doctors';
import type { SelectorItem } from '@/app/selectorItem';

declare module '@/app/routes' {
  interface Routes {
    /** `backTo`: the route that waits for a doctor asked for by name */
    'Doctor/SearchCondition':
      | {
          specialties?: SelectorItem[];
          genders?: SelectorItem[];
          favorites?: SelectorItem[];
          doctorSortTypes?: SelectorItem[];
          backTo?: string;
        }
      | undefined;
    'Doctor/SearchResult': {
      specialtyIds: number[];
      gender?: number;
      favorite: boolean;
      sort?: DoctorSort;
      designationBackTo?: string;
    };
    'Doctor/Profile': {
      id: number;
      /** No heart is shown when left out. */
      isFavorite?: boolean;
      backTo?: string;
      /** The route that waits for a doctor asked for by name */
      designationBackTo?: string;
    };
  }
}
