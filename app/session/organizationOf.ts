import type { PatientOrganization } from '@/api/rails/patientModel';
import type { UserStatus } from '@/api/rails/users';

/**
 * The owner's place in an organisation, as the status call tells it. A tablet that has left its company may still be a
 * shared one: by that it asks for its members' passwords.
 */
export function organizationOf(status: UserStatus): PatientOrganization | undefined {
  const { company = {} } = status;
  const company_ipad_user = status.company_ipad_user ?? company.company_ipad_user;
  if (!company.id && !company_ipad_user) return undefined;
  return {
    id: company.id,
    name: company.name,
    organization_type: company.company_type_id,
    departmentName: status.designation,
    status: status.status,
    c_department: status.c_department,
    company_code: company.company_code,
    company_ipad_user,
    health_check: company.health_check,
    home_patient_consultation: company.home_patient_consultation,
  };
}
