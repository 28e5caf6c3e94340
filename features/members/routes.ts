import type { EditorStart } from '@/app/stores/schoolDept';

declare module '@/app/routes' {
  interface Routes {
    /** A stack for each editor. Its first screen has the start. */
    Member: { params?: EditorStart } | undefined;
    'Member/PatientAddModal':
      | (EditorStart & {
          isFromSelectPatientScreen?: boolean;
          isFromSuperCity?: boolean;
          isFromFamilyDoctorOnline?: boolean;
          isFromOnlineMedical?: boolean;
          backTo?: string;
        })
      | undefined;
    'Member/OnlineMedicalAddUser': EditorStart | undefined;
  }
}
