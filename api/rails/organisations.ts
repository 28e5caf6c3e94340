import { post } from '../client/call';
import { factory } from '../client/factory';
import type { Named } from './patientModel';
import { tokenAlways, tokenIfSet, type ApiEnvelope, type Token } from './rows';

export interface CompanyDepartment extends Named {
  sub_departments?: CompanyDepartment[];
}

/** A company and its departments, at the top level of the reply. */
export type CompanyDesignation = Omit<ApiEnvelope, 'result'> & {
  name?: string;
  c_departments?: CompanyDepartment[];
};

export const CompanyApiFactory = factory({
  postGetLabel: (token: Token, company: { code: string }) =>
    post<CompanyDesignation>('/get_label', {
      headers: tokenAlways(token),
      body: { json: company },
      repeats: true,
    }),
  postGetDepartment: (token: Token, body?: object) =>
    post('/get_department', { headers: tokenAlways(token), body: { json: body }, repeats: true }),
});

interface MembershipRequest {
  designation: string;
  /** 0: none chosen */
  c_department_id: number;
  company_code?: string;
  uniq_code: '';
}

export const CompaniesUsersApiFactory = factory({
  postConnectByCode: (token: Token, request: MembershipRequest) =>
    post<ApiEnvelope>('/connect_by_code', {
      headers: tokenIfSet(token),
      body: { json: request },
      once: 'membership',
    }),
  postUpdateDepartment: (token: Token, body?: object) =>
    post('/update_department', { headers: tokenIfSet(token), body: { json: body }, repeats: 'membership' }),
  postCompaniesUsers: (token: Token, body?: object) =>
    post('/companies_users', { headers: tokenIfSet(token), body: { json: body }, once: 'membership' }),
});

export const CancelConnectionApiFactory = factory({
  postCancelConnection: (token: Token, company: { company_id?: number }) =>
    post<ApiEnvelope>('/cancel_connection', {
      headers: tokenIfSet(token),
      body: { json: company },
      once: 'membership',
    }),
});
