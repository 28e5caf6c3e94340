declare module '@/app/routes' {
  interface Routes {
    Menu: undefined;
    Family: { isFromSelectPatientScreen?: boolean } | undefined;
    Setting: undefined;
    PasswordSetting: undefined;
    MobileNumberSetting: undefined;
    EmailChangeSettingScreen: undefined;
    Contact: undefined;
    AppFeedback: undefined;
    LicenceTerms: undefined;
    UnsubscribeAccountScreen: undefined;
  }
}

export {};
