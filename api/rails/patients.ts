import { del, get, path, post, put } from '../client/call';
import { factory } from '../client/factory';
import type { Named, PatientRecord } from './patientModel';
import { json, tokenAlways, tokenGiven, tokenIfSet, type ApiEnvelope, type Id, type Token } from './rows';

/** A grade or a class as the server lists it; the rest of the server's row rides along. */
export interface SchoolDepartment {
  /** -1 with an empty name: not chosen yet */
  dept_id: number;
  dept_name: string;
  [field: string]: unknown;
}

export interface ActivityGroup {
  id: number;
  name: string;
  children?: ActivityGroup[];
  /** The names of the groups above and its own, joined by blanks; absent on a patient's stored groups. */
  label?: string;
}

export interface SchoolData {
  company_id: number;
  company_name: string;
  departments?: SchoolDepartment[];
}

type CompanyId = number | undefined;

export const PatientApiFactory = factory({
  getCanDelete: (token: Token, id: Id) =>
    get(path`/patients/${id}/verify_account`, { headers: tokenAlways(token, json) }),
  postPatientPasswordVerification: (token: Token, id: Id, check: { password: string }) =>
    post<ApiEnvelope>(path`/patients/${id}/password_verification`, {
      need: tokenGiven(token),
      headers: tokenAlways(token),
      body: { json: check },
      repeats: true,
    }),
  /** Finds a school by its typed id or by the text of its QR code; the other one is an empty text. */
  postPatientQRCodeVerification: (token: Token, schoolId: string, qrText: string) =>
    post<ApiEnvelope<SchoolData>>('/patients/qrcode_verification', {
      need: tokenGiven(token),
      query: [
        ['qrcode', qrText, 'given'],
        ['unique_code', schoolId, 'given'],
      ],
      headers: tokenAlways(token, json),
      repeats: true,
    }),
  getPatientActivities: (token: Token, companyId: CompanyId) =>
    get<ApiEnvelope<{ group_list?: ActivityGroup[]; compulsory_group?: string }>>('/company_groups', {
      need: tokenGiven(token),
      query: [['company_id', companyId, 'given']],
      headers: tokenAlways(token, json),
    }),
  getPatientActivitiesValidations: (
    token: Token,
    check: { company_id: CompanyId; selected_group: readonly number[] },
  ) =>
    get<ApiEnvelope<{ status: boolean }>>('/company_groups/validate_group', {
      need: tokenGiven(token),
      query: [
        ['company_id', check.company_id, 'set'],
        ['selected_group[]', check.selected_group],
      ],
      headers: tokenAlways(token, json),
    }),
  getPatientSubDepartments: (token: Token, companyId: CompanyId, gradeId: number | undefined) =>
    get<ApiEnvelope<SchoolDepartment[]>>('/patients/sub_department_list', {
      need: tokenGiven(token),
      query: [
        ['company_id', companyId, 'given'],
        ['dept_id', gradeId, 'given'],
      ],
      headers: tokenAlways(token, json),
    }),
  getPatientMainDepartments: (token: Token, companyId: CompanyId) =>
    get<ApiEnvelope<SchoolData>>('/patients/main_department_list', {
      need: tokenGiven(token),
      query: [['company_id', companyId, 'given']],
      headers: tokenAlways(token, json),
    }),
  patients: (token: Token) =>
    get<ApiEnvelope<PatientRecord[]>>('/patients', {
      need: [['authorization', token]],
      headers: tokenIfSet(token),
    }),
  postPatient: (token: Token, form: FormData) =>
    post<ApiEnvelope<PatientRecord>>('/patients', {
      headers: tokenIfSet(token),
      body: { form },
      once: 'member',
    }),
  putPatient: (token: Token, id: Id, form: FormData) =>
    put<ApiEnvelope<PatientRecord>>(path`/patients/${id}`, {
      headers: tokenAlways(token),
      body: { form },
      repeats: 'member',
    }),
  deletePatinet: (token: Token, id: Id) =>
    del<ApiEnvelope>(path`/patients/${id}`, { headers: tokenIfSet(token), once: 'member' }),
  deletePatinetPdf: (token: Token, patientId: Id, id: Id) =>
    del(path`/patients/${patientId}/patient_pdfs/${id}`, {
      headers: { ...tokenIfSet(token), ...json },
      once: 'member',
    }),
  getProfessions: (token: Token) =>
    get<ApiEnvelope<(Named & { sub_professions?: Named[] })[]>>('/professions', {
      headers: tokenIfSet(token),
    }),
});
