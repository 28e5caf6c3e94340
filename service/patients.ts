import { Hono, type Context } from 'hono';
import type { Env } from './env';
import { bodyOf, ok, plain, refuse } from './envelope';
import { memberOf } from './memberForm';
import { nest } from './nestedForm';
import { keepPicture } from './pictures';
import { newPatient, type Patient } from './seeds/accounts';
import { superCityWith } from './seeds/cities';
import {
  allActivities,
  companies,
  companyKind,
  companyWith,
  type Company,
  type Department,
} from './seeds/companies';
import { patientOf, signedIn, unknownPatient, type SignedIn } from './session';
import { nextId } from './state';

export const patients = new Hono<Env>()
  .get('/patients', signedIn, (c) => plain(c, c.var.account.patients.map(memberRecord)))
  .post('/patients/:id/password_verification', signedIn, async (c) => {
    const { password } = await bodyOf<{ password: string }>(c);
    const expected = c.var.account.memberPasswords[Number(c.req.param('id'))];
    return expected && expected === password ? ok(c) : refuse(c, 'パスワードが間違っています。');
  })
  .post('/patients/qrcode_verification', signedIn, (c) => {
    const { qrcode, unique_code } = c.req.query();
    const school = companies.find((one) => one.qrCode === qrcode || one.company_code === unique_code);
    return school?.kind === 'school' ? ok(c, schoolData(school)) : refuse(c, '教育機関が見つかりません。');
  })
  .get('/patients/main_department_list', signedIn, (c) => {
    const school = companyWith(c.req.query('company_id'));
    return school ? ok(c, schoolData(school)) : refuse(c, '教育機関が見つかりません。');
  })
  .get('/patients/sub_department_list', signedIn, (c) => {
    const grades = companyWith(c.req.query('company_id'))?.departments;
    const grade = grades?.find(({ id }) => id === Number(c.req.query('dept_id')));
    return grade ? ok(c, (grade.sub_departments ?? []).map(asGrade)) : refuse(c, '学年が見つかりません。');
  })
  .get('/company_groups', signedIn, (c) => {
    const school = companyWith(c.req.query('company_id'));
    return school
      ? ok(c, { group_list: school.activities, compulsory_group: school.compulsoryActivity })
      : refuse(c, '教育機関が見つかりません。');
  })
  .get('/company_groups/validate_group', signedIn, (c) => {
    const school = companyWith(c.req.query('company_id'));
    const compulsory = school?.activities?.find(({ name }) => name === school.compulsoryActivity);
    const chosen = c.req.queries('selected_group[]') ?? [];
    const allowed = compulsory && allActivities([compulsory]).map(({ id }) => String(id));
    return ok(c, { status: !allowed || chosen.some((id) => allowed.includes(id)) });
  })
  .post('/patients', signedIn, async (c) => {
    const { account, state } = c.var;
    const id = nextId(state);
    const member = await sentMember(c, id);
    const { first_name, last_name, date_of_birth } = member ?? {};
    if (!first_name || !last_name || !date_of_birth) return refuse(c, incomplete);
    const patient = newPatient(id, {
      // Nobody but the account's owner is "本人".
      relation_ship_id: undefined,
      gender: 2,
      super_city_online_medical_available: superCityWith(account.super_city_id)?.is_online_medical,
      ...member,
      first_name,
      last_name,
      date_of_birth,
    });
    account.patients.push(patient);
    return ok(c, memberRecord(patient), { message: 'ユーザーを追加しました。' });
  })
  .put('/patients/:id', signedIn, async (c) => {
    const patient = patientOf(c);
    if (!patient) return refuse(c, unknownPatient);
    const member = await sentMember(c, patient.id);
    if (!member || [member.first_name, member.last_name, member.date_of_birth].includes('')) {
      return refuse(c, incomplete);
    }
    Object.assign(patient, member);
    return ok(c, memberRecord(patient), { message: '保存しました。' });
  })
  .delete('/patients/:id', signedIn, (c) => {
    const { account } = c.var;
    const patient = patientOf(c);
    if (!patient) return refuse(c, unknownPatient);
    if (patient === account.patients[0]) return refuse(c, 'アカウントの所有者は削除できません。');
    account.patients.splice(account.patients.indexOf(patient), 1);
    return ok(c, {}, { message: 'ユーザーを削除しました。' });
  });

const incomplete = '入力内容をご確認ください。';

/** What the form of a request says about a member; its password belongs to the account. */
async function sentMember(c: Context<SignedIn>, id: number) {
  const { account, state } = c.var;
  const { patient: form } = nest(await c.req.formData().catch(() => new FormData()));
  if (typeof form !== 'object' || form instanceof File) return undefined;
  if (account.isSharedTablet && typeof form.password === 'string' && form.password) {
    account.memberPasswords[id] = form.password;
  }
  return memberOf(
    form,
    (file) => keepPicture(state, file),
    () => nextId(state),
  );
}

/** A member as the server sends it: with what the school and the municipality of the member offer. */
function memberRecord({ super_city_id, ...patient }: Patient) {
  const company = companyWith(patient.company_id);
  return {
    ...patient,
    super_city: superCityWith(super_city_id),
    company_detail: company && { ...company.detail, ...companyKind(company) },
    consultation_request_setting: company?.requests,
  };
}

const asGrade = ({ id, name }: Department) => ({ dept_id: id, dept_name: name });

const schoolData = ({ id, name, departments }: Company) => ({
  company_id: id,
  company_name: name,
  departments: departments.map(asGrade),
});
