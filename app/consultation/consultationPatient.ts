import dayjs from 'dayjs';
import type { PatientModel, PatientOrganization } from '@/api/rails/patientModel';

type CopiedField =
  | 'first_name'
  | 'last_name'
  | 'date_of_birth'
  | 'profile_pic'
  | 'email'
  | 'family_condition_setting'
  | 'attendence_setting'
  | 'pool_setting'
  | 'company_type'
  | 'company_id'
  | 'company_name'
  | 'super_city'
  | 'super_city_online_medical_available'
  | 'super_city_consultation_available'
  | 'company_detail';

/** The family member a flow is for. Only `toConsultationPatient` makes one, whoever starts the flow. */
export interface ConsultationPatient extends Pick<PatientModel, 'id' | CopiedField> {
  /** 1 a child up to 12, 2 older; the condition lists differ. */
  ageSegmentId: number;
  genderSegmentId: number;
  organization: ConsultationOrganization;
}

type ConsultationOrganization = Pick<
  PatientOrganization,
  | 'id'
  | 'name'
  | 'organization_type'
  | 'departmentName'
  | 'company_code'
  | 'c_department_id'
  | 'status'
  | 'company_type_id'
>;

export function toConsultationPatient(patient: PatientModel): ConsultationPatient {
  return {
    id: patient.id,
    ageSegmentId: ageSegment(patient.date_of_birth),
    genderSegmentId: patient.gender ?? 1,
    first_name: patient.first_name,
    last_name: patient.last_name,
    date_of_birth: patient.date_of_birth,
    profile_pic: patient.profile_pic,
    email: patient.email,
    family_condition_setting: patient.family_condition_setting,
    attendence_setting: patient.attendence_setting,
    pool_setting: patient.pool_setting,
    company_type: patient.company_type,
    company_id: patient.company_id,
    company_name: patient.company_name,
    super_city: patient.super_city,
    super_city_online_medical_available: patient.super_city_online_medical_available,
    super_city_consultation_available: patient.super_city_consultation_available,
    organization: consultationOrganization(patient),
    company_detail: patient.company_detail,
  };
}

/** The server's segments go by calendar years, not by birthdays. */
function ageSegment(dateOfBirth?: string) {
  return dateOfBirth && dayjs().year() - dayjs(dateOfBirth).year() <= 12 ? 1 : 2;
}

/** The member's school or company, else what the main navigator noted of the account. */
export function consultationOrganization(patient: PatientModel): ConsultationOrganization {
  const { organization } = patient;
  if (!patient.company_id) {
    return {
      id: organization?.id,
      name: organization?.name,
      organization_type: organization?.organization_type,
      departmentName: organization?.departmentName,
      company_code: organization?.company_code,
      c_department_id: organization?.c_department_id,
      status: organization?.status,
      company_type_id: organization?.company_type_id,
    };
  }
  return {
    id: patient.company_id,
    name: patient.company_name,
    organization_type: organization?.organization_type,
    departmentName: patient.parent_department_name,
    company_code: patient.qr_code || patient.uniq_number?.toString(),
    c_department_id: patient.c_department_id,
  };
}
