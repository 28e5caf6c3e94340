declare module '@/app/routes' {
  interface Routes {
    'Member/PatientMedicalPlansHistory': undefined;
    'Member/PatientMedicalPlansQuestions': undefined;
  }
}

export {};
