import type { HospitalRecord } from '@/api/rails/hospitals';

declare module '@/app/routes' {
  interface Routes {
    'FamilyDoctor/FamilyDoctorTermsOfUse': undefined;
    'FamilyDoctor/FamilyDoctorManagement': undefined;
    'FamilyDoctor/FamilyDoctorOnlineApprove': undefined;
    'FamilyDoctor/FamilyDoctorDetail': { privateDoctor: HospitalRecord; isFromFamilyDoctorOnline?: boolean };
  }
}
