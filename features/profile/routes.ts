declare module '@/app/routes' {
  interface Routes {
    Menu: undefined;
    Family: { isFromSelectPatientScreen?: boolean } | undefined;
    Setting: undefined;
    Contact: undefined;
    AppFeedback: undefined;
    LicenceTerms: undefined;
    UnsubscribeAccountScreen: undefined;
  }
}

export {};
