import type { SelectorItem } from '@/app/selectorItem';

declare module '@/app/routes' {
  interface Routes {
    Menu: undefined;
    Family: { isFromSelectPatientScreen?: boolean } | undefined;
    'Profile/Setting': undefined;
    'Profile/Profile': undefined;
    PasswordSetting: undefined;
    MobileNumberSetting: undefined;
    MobileChangeOtpScreen: { mobileNumber: string };
    EmailChangeSettingScreen: undefined;
    Contact: undefined;
    AppFeedback: undefined;
    FAQScreen: undefined;
    LicenceTerms: undefined;
    UnsubscribeAccountScreen: { reasons?: SelectorItem[] } | undefined;
  }
}
