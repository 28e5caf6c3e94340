declare module '@/app/routes' {
  interface Routes {
    /** `showsAffiliation`: asks again for the owner's department */
    HomeTab: { showsAffiliation?: boolean } | undefined;
    DoctorTab: undefined;
    LocationTab: undefined;
    MedicalRecordTab: undefined;
  }
}

export {};
