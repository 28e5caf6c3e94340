import type { StackTable } from '@/ui/createStack';
import { lazyScreen } from '@/ui/lazyScreen';

/** The account's place in a company or a school. Opened from the account menu, they open inside its stack. */
export const organisationRoutes = {
  CompanyLinkScreen: {
    component: lazyScreen(() => import('./CompanyLinkScreen'), 'CompanyLinkScreen'),
  },
  CompanyNameDisplayScreen: {
    component: lazyScreen(() => import('./CompanyNameDisplayScreen'), 'CompanyNameDisplayScreen'),
  },
  DesignationSelectScreen: {
    component: lazyScreen(() => import('./DesignationSelectScreen'), 'DesignationSelectScreen'),
  },
  SubDesignationSelectScreen: {
    component: lazyScreen(() => import('./SubDesignationSelectScreen'), 'SubDesignationSelectScreen'),
  },
  Status: { component: lazyScreen(() => import('./Status'), 'Status') },
} satisfies StackTable;

/** A member's place in a school, chosen in the member's editor */
export const schoolRoutes = {
  SchoolQrModal: lazyScreen(() => import('./SchoolQrModal'), 'SchoolQrModal'),
  SchoolDeptScreen: lazyScreen(() => import('./SchoolDeptScreen'), 'SchoolDeptScreen'),
  SelectClassScreen: lazyScreen(() => import('./SelectClassScreen'), 'SelectClassScreen'),
  SelectClassGradeScreen: lazyScreen(() => import('./SelectClassGradeScreen'), 'SelectClassGradeScreen'),
  SelectActivityScreen: lazyScreen(() => import('./SelectActivityScreen'), 'SelectActivityScreen'),
};
