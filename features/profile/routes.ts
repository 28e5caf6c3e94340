declare module '@/app/routes' {
  interface Routes {
    Menu: undefined;
    Family: { isFromSelectPatientScreen?: boolean } | undefined;
    'Profile/Setting': undefined;
    'Profile/Profile': undefined;
    PasswordSetting: undefined;
    MobileNumberSetting: undefined;
    MobileChangeOtpScreen: object | undefined;
    EmailChangeSettingScreen: undefined;
    Contact: undefined;
    AppFeedback: undefined;
    FAQScreen: undefined;
    LicenceTerms: undefined;
    UnsubscribeAccountScreen: undefined;
  }
}

export {};
