import { lazyScreen } from './lazyScreen';
import { Placeholder } from './Placeholder';

/** The account's place in a company or a school. Opened from the account menu, they open inside its stack. */
export const organisationRoutes = {
  CompanyLinkScreen: {
    component: lazyScreen(() =>
      import('@/features/organisation/CompanyLinkScreen').then((screen) => screen.CompanyLinkScreen),
    ),
    initialParams: {},
  },
  CompanyNameDisplayScreen: {
    component: lazyScreen(() =>
      import('@/features/organisation/CompanyNameDisplayScreen').then(
        (screen) => screen.CompanyNameDisplayScreen,
      ),
    ),
    initialParams: {},
  },
  DesignationSelectScreen: {
    component: lazyScreen(() =>
      import('@/features/organisation/DesignationSelectScreen').then(
        (screen) => screen.DesignationSelectScreen,
      ),
    ),
    initialParams: {},
  },
  SubDesignationSelectScreen: {
    component: lazyScreen(() =>
      import('@/features/organisation/SubDesignationSelectScreen').then(
        (screen) => screen.SubDesignationSelectScreen,
      ),
    ),
  },
  Status: { component: Placeholder },
  SchoolDeptScreen: {
    component: lazyScreen(() =>
      import('@/features/organisation/SchoolDeptScreen').then((screen) => screen.SchoolDeptScreen),
    ),
  },
  SelectClassScreen: {
    component: lazyScreen(() =>
      import('@/features/organisation/SelectClassScreen').then((screen) => screen.SelectClassScreen),
    ),
  },
  SelectClassGradeScreen: {
    component: lazyScreen(() =>
      import('@/features/organisation/SelectClassGradeScreen').then(
        (screen) => screen.SelectClassGradeScreen,
      ),
    ),
  },
  SelectActivityScreen: {
    component: lazyScreen(() =>
      import('@/features/organisation/SelectActivityScreen').then((screen) => screen.SelectActivityScreen),
    ),
  },
};
