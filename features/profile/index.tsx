import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { ownHeaders } from '@/app/screenOptions';
import { AccountLink } from '@/features/auth/AccountLink';
import { LinkGovernment } from '@/features/auth/LinkGovernment';
import { organisationRoutes } from '@/features/organisation/organisationRoutes';
import { PointHistory } from '@/features/points/PointHistory';
import { ProfilePointPurchase } from '@/features/points/PointPurchase';
import { lazyScreen } from '@/ui/lazyScreen';
import { Placeholder } from '@/ui/Placeholder';
import { Menu } from './Menu';
import { PasswordSetting } from './PasswordSetting';
import { Profile } from './Profile';
import { Setting } from './Setting';

/** The stack starts with the first. */
const routes: Record<string, { component: ComponentType<never>; initialParams?: object }> = {
  Menu: { component: Menu },
  PointHistory: { component: PointHistory },
  PointPurchase: { component: ProfilePointPurchase },
  PasswordSetting: { component: PasswordSetting },
  MobileNumberSetting: { component: Placeholder },
  MobileChangeOtpScreen: { component: Placeholder },
  EmailChangeSettingScreen: { component: Placeholder },
  Setting: { component: Setting },
  Profile: { component: Profile },
  Family: { component: Placeholder },
  Contact: { component: Placeholder },
  AppFeedback: { component: Placeholder },
  LicenceTerms: { component: Placeholder },
  FAQScreen: { component: Placeholder },
  UnsubscribeAccountScreen: { component: Placeholder },
  AccountLink: { component: AccountLink },
  LinkGovernment: { component: LinkGovernment },
  CompanyConnectScreen: {
    component: lazyScreen(
      () => import('@/features/organisation/CompanyConnectScreen'),
      'CompanyConnectScreen',
    ),
  },
  ...organisationRoutes,
};

const Stack = createStackNavigator<Record<string, object | undefined>>();

/** The account menu and what it leads to. */
export default function ProfileStack() {
  return (
    <Stack.Navigator screenOptions={ownHeaders}>
      {Object.entries(routes).map(([name, { component, initialParams }]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component as ComponentType}
          initialParams={initialParams}
        />
      ))}
    </Stack.Navigator>
  );
}
