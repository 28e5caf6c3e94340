import { Hono } from 'hono';
import type { Env } from './app';
import { bodyOf, ok, refuse } from './envelope';
import { nest, type Nested } from './nestedForm';
import type { Patient } from './seeds/accounts';
import { companies, type ActivityGroup, type Company, type Department } from './seeds/companies';
import { patientOf, signedIn } from './session';

const unknownCode = '企業コードが正しくありません。';

export const companyCalls = new Hono<Env>()
  .post('/get_label', signedIn, async (c) => {
    const { code } = await bodyOf<{ code: string }>(c);
    const company = companies.find(({ company_code }) => company_code === code);
    return company
      ? c.json({ status: 1, message: '', name: company.name, c_departments: company.departments })
      : refuse(c, unknownCode);
  })
  .post('/connect_by_code', signedIn, async (c) => {
    const form = await bodyOf<{ designation: string; c_department_id: number; company_code: string }>(c);
    const company = companies.find(({ company_code }) => company_code === form.company_code);
    if (!company) return refuse(c, unknownCode);
    const department = allDepartments(company.departments).find(({ id }) => id === form.c_department_id);
    if (form.c_department_id && !department) return refuse(c, '部署が見つかりません。');
    c.var.account.company = company;
    c.var.account.membership = {
      designation: form.designation ?? '',
      status: 1,
      c_department: department ? { id: department.id, name: department.name } : null,
    };
    return ok(c, {}, { message: '連携を申請しました。' });
  })
  .post('/cancel_connection', signedIn, (c) => {
    delete c.var.account.company;
    delete c.var.account.membership;
    return ok(c, {}, { message: '連携を解除しました。' });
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
    if (!patient) return refuse(c, 'ユーザーが見つかりません。');
    const { patient: form } = nest(await c.req.formData());
    if (typeof form !== 'object' || form instanceof File) return refuse(c, '入力内容が正しくありません。');
    Object.assign(patient, affiliationOf(form));
    return ok(c, patient);
  });

const allDepartments = (list: Department[]): Department[] =>
  list.flatMap((one) => [one, ...allDepartments(one.sub_departments)]);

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
