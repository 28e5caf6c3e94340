import type { SelectorItem } from '@/app/selectorItem';

declare module '@/app/routes' {
  interface Routes {
    'Profile/Menu': undefined;
    'Profile/Family': { isFromSelectPatientScreen?: boolean } | undefined;
    'Profile/Setting': undefined;
    'Profile/Profile': undefined;
    'Profile/PasswordSetting': undefined;
    'Profile/MobileNumberSetting': undefined;
    'Profile/MobileChangeOtpScreen': { mobileNumber: string };
    'Profile/EmailChangeSettingScreen': undefined;
    'Profile/Contact': undefined;
    'Profile/AppFeedback': undefined;
    'Profile/FAQScreen': undefined;
    'Profile/LicenceTerms': undefined;
    'Profile/UnsubscribeAccountScreen': { reasons?: SelectorItem[] } | undefined;
  }
}
