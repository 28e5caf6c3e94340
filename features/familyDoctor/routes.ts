import type { HospitalRecord } from '@/api/rails/hospitals';

declare module '@/app/routes' {
  interface Routes {
    'FamilyDoctor/FamilyDoctorTermsOfUse': undefined;
    'FamilyDoctor/FamilyDoctorManagement': undefined;
    'FamilyDoctor/FamilyDoctorOnlineApprove': undefined;
    'FamilyDoctor/FamilyDoctorDetail': {
      privateDoctor: HospitalRecord;
      /** Whose family doctor it is or may become; the owner's when left out */
      patientId?: number;
      isFromFamilyDoctorOnline?: boolean;
    };
  }
}
