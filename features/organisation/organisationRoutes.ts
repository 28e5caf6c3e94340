import type { StackTable } from '@/ui/createStack';
import { lazyScreen } from '@/ui/lazyScreen';

/** The account's place in a company or a school. Opened from the account menu, they open inside its stack. */
export const organisationRoutes = {
  CompanyLinkScreen: {
    component: lazyScreen(() => import('@/features/organisation/CompanyLinkScreen'), 'CompanyLinkScreen'),
    initialParams: {},
  },
  CompanyNameDisplayScreen: {
    component: lazyScreen(
      () => import('@/features/organisation/CompanyNameDisplayScreen'),
      'CompanyNameDisplayScreen',
    ),
    initialParams: {},
  },
  DesignationSelectScreen: {
    component: lazyScreen(
      () => import('@/features/organisation/DesignationSelectScreen'),
      'DesignationSelectScreen',
    ),
    initialParams: {},
  },
  SubDesignationSelectScreen: {
    component: lazyScreen(
      () => import('@/features/organisation/SubDesignationSelectScreen'),
      'SubDesignationSelectScreen',
    ),
  },
  Status: { component: lazyScreen(() => import('@/features/organisation/Status'), 'Status') },
  SchoolDeptScreen: {
    component: lazyScreen(() => import('@/features/organisation/SchoolDeptScreen'), 'SchoolDeptScreen'),
  },
  SelectClassScreen: {
    component: lazyScreen(() => import('@/features/organisation/SelectClassScreen'), 'SelectClassScreen'),
  },
  SelectClassGradeScreen: {
    component: lazyScreen(
      () => import('@/features/organisation/SelectClassGradeScreen'),
      'SelectClassGradeScreen',
    ),
  },
  SelectActivityScreen: {
    component: lazyScreen(
      () => import('@/features/organisation/SelectActivityScreen'),
      'SelectActivityScreen',
    ),
  },
} satisfies StackTable;
