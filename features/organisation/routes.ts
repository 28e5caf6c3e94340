import type { CompanyDepartment, CompanyDesignation } from '@/api/rails/organisations';
import type { ActivityGroup, SchoolDepartment } from '@/api/rails/patients';
import type { EditorStart } from '@/app/stores/schoolDept';

/** A company that a code has found. */
interface FoundCompany {
  designation?: CompanyDesignation;
  code?: string;
  /** In the step that follows a sign-up */
  isFromLoginSSO?: boolean;
}

declare module '@/app/routes' {
  interface Routes {
    'Profile/CompanyConnectScreen': undefined;
    CompanyLinkScreen: { isFromLoginSSO?: boolean } | undefined;
    CompanyNameDisplayScreen: FoundCompany | undefined;
    DesignationSelectScreen:
      /** The popup of the home tab, which opened it, shows again when the screen is closed. */
      { data?: FoundCompany & { isFromHomeTab?: boolean } } | undefined;
    SubDesignationSelectScreen: { data: CompanyDepartment[]; code?: string };
    /** `backTo`: where a failed verification leads */
    'Member/SchoolQrModal': (EditorStart & { backTo?: string }) | undefined;
    Status: undefined;
    /** From elsewhere, in the account menu's stack */
    'Profile/Status': undefined;
    'Member/SchoolDeptScreen': EditorStart | undefined;
    'Member/SelectClassScreen': undefined;
    'Member/SelectClassGradeScreen': { grade: SchoolDepartment };
    /** The groups of one level; the topmost when left out */
    'Member/SelectActivityScreen': { activities?: ActivityGroup[] } | undefined;
    OrganizationQrModal: { backTo?: string; paramKey?: string } | undefined;
  }
}
