import type { PatientOrganization } from '@/api/rails/patientModel';
import type { UserStatus } from '@/api/rails/users';

/** The owner's place in an organisation, as the status call tells it. */
export function organizationOf(status: UserStatus): PatientOrganization {
  const { company = {} } = status;
  return {
    id: company.id,
    name: company.name,
    organization_type: company.company_type_id,
    departmentName: status.designation,
    status: status.status,
    c_department: status.c_department,
    company_code: company.company_code,
    company_ipad_user: status.company_ipad_user ?? company.company_ipad_user,
    health_check: company.health_check,
    home_patient_consultation: company.home_patient_consultation,
  };
}
