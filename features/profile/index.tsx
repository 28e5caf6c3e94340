import { AccountLink } from '@/features/auth/AccountLink';
import { LinkGovernment } from '@/features/auth/LinkGovernment';
import { Family } from '@/features/members/Family';
import { organisationRoutes } from '@/features/organisation/organisationRoutes';
import { PointHistory } from '@/features/points/PointHistory';
import { ProfilePointPurchase } from '@/features/points/PointPurchase';
import { createStack } from '@/ui/createStack';
import { lazyScreen } from '@/ui/lazyScreen';
import { AppFeedback } from './AppFeedback';
import { Contact } from './Contact';
import { EmailChangeSettingScreen } from './EmailChangeSettingScreen';
import { FAQScreen } from './FAQScreen';
import { Menu } from './Menu';
import { MobileChangeOtpScreen } from './MobileChangeOtpScreen';
import { MobileNumberSetting } from './MobileNumberSetting';
import { PasswordSetting } from './PasswordSetting';
import { Profile } from './Profile';
import { Setting } from './Setting';
import { UnsubscribeAccountScreen } from './UnsubscribeAccountScreen';

/** The account menu and what it leads to. */
export default createStack<'Profile'>({
  Menu,
  PointHistory,
  PointPurchase: ProfilePointPurchase,
  PasswordSetting,
  MobileNumberSetting,
  MobileChangeOtpScreen,
  EmailChangeSettingScreen,
  Setting,
  Profile,
  Family,
  Contact,
  AppFeedback,
  LicenceTerms: lazyScreen(() => import('./LicenceTerms'), 'LicenceTerms'),
  FAQScreen,
  UnsubscribeAccountScreen,
  AccountLink,
  LinkGovernment,
  CompanyConnectScreen: lazyScreen(
    () => import('@/features/organisation/CompanyConnectScreen'),
    'CompanyConnectScreen',
  ),
  ...organisationRoutes,
});
