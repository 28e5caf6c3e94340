declare module '@/app/routes' {
  interface Routes {
    /** Edits the member that `useEditMember` has put there. */
    PatientAddModal:
      | {
          isFromSelectPatientScreen?: boolean;
          isFromSuperCity?: boolean;
          isFromFamilyDoctorOnline?: boolean;
          isFromOnlineMedical?: boolean;
          backTo?: string;
          hasOrganization?: boolean;
          company_id?: number;
        }
      | undefined;
  }
}

export {};
