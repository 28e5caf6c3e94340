declare module '@/app/routes' {
  interface Routes {
    /** `showsAffiliation`: asks again for the owner's department */
    'Tab/HomeTab': { showsAffiliation?: boolean } | undefined;
    'Tab/DoctorTab': undefined;
    'Tab/LocationTab': undefined;
    'Tab/MedicalRecordTab': undefined;
  }
}

export {};
