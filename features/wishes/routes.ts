declare module '@/app/routes' {
  interface Routes {
    PatientMedicalPlansHistory: undefined;
    PatientMedicalPlansQuestions: undefined;
  }
}

export {};
