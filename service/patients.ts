import { Hono } from 'hono';
import type { Env } from './env';
import { bodyOf, ok, refuse } from './envelope';
import { nest, type Nested } from './nestedForm';
import type { Patient } from './seeds/accounts';
import { companies, type ActivityGroup, type Company, type Department } from './seeds/companies';
import { patientOf, signedIn, unknownPatient } from './session';

export const patients = new Hono<Env>()
  .get('/patients', signedIn, (c) => ok(c, c.var.account.patients))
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
    return grade ? ok(c, grade.sub_departments.map(asGrade)) : refuse(c, '学年が見つかりません。');
  })
  .get('/company_groups', signedIn, (c) => {
    const school = companyWith(c.req.query('company_id'));
    return school
      ? ok(c, { group_list: school.activities ?? [], compulsory_group: school.compulsoryActivity ?? '' })
      : refuse(c, '教育機関が見つかりません。');
  })
  .get('/company_groups/validate_group', signedIn, (c) => {
    const school = companyWith(c.req.query('company_id'));
    const compulsory = school?.activities?.find(({ name }) => name === school.compulsoryActivity);
    const chosen = c.req.queries('selected_group[]') ?? [];
    const allowed = compulsory && allActivities([compulsory]).map(({ id }) => String(id));
    return ok(c, { status: !allowed || chosen.some((id) => allowed.includes(id)) });
  })
  .put('/patients/:id', signedIn, async (c) => {
    const patient = patientOf(c);
    if (!patient) return refuse(c, unknownPatient);
    const { patient: form } = nest(await c.req.formData());
    if (typeof form !== 'object' || form instanceof File) return refuse(c, '入力内容が正しくありません。');
    Object.assign(patient, affiliationOf(form));
    return ok(c, patient);
  });

const allActivities = (list: ActivityGroup[]): ActivityGroup[] =>
  list.flatMap((one) => [one, ...allActivities(one.children ?? [])]);

/** What a member's form says about the school; nothing for a form without one. */
function affiliationOf(form: Record<string, Nested>): Partial<Patient> {
  if (form.company_id === undefined) return {};
  const school = companyWith(String(form.company_id));
  const grade = school?.departments.find(({ id }) => id === Number(form.parent_department_id));
  const schoolClass = grade?.sub_departments.find(({ id }) => id === Number(form.c_department_id));
  const groups = Object.values(form.company_sub_department_id ?? {});
  return {
    company_id: school?.id,
    company_name: school?.name,
    parent_department_id: grade?.id,
    parent_department_name: grade?.name,
    c_department_id: schoolClass?.id,
    sub_department_name: schoolClass?.name,
    roll_number: school && String(form.roll_number ?? ''),
    company_sub_department_detail: allActivities(school?.activities ?? [])
      .filter(({ id }) => groups.includes(String(id)))
      .map(({ id, name }) => ({ id, name })),
  };
}

const companyWith = (id: string | undefined) => companies.find((one) => one.id === Number(id));

const asGrade = ({ id, name }: Department) => ({ dept_id: id, dept_name: name });

const schoolData = ({ id, name, departments }: Company) => ({
  company_id: id,
  company_name: name,
  departments: departments.map(asGrade),
});
