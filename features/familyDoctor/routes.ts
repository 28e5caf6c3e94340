import type { HospitalRecord } from '@/api/rails/hospitals';

declare module '@/app/routes' {
  interface Routes {
    FamilyDoctorTermsOfUse: undefined;
    FamilyDoctorManagement: undefined;
    FamilyDoctorOnlineApprove: undefined;
    'FamilyDoctor/FamilyDoctorDetail': { privateDoctor: HospitalRecord; isFromFamilyDoctorOnline?: boolean };
  }
}
