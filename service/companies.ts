import { Hono } from 'hono';
import type { Env } from './app';
import { bodyOf, ok, refuse } from './envelope';
import { companies, type Company, type Department } from './seeds/companies';
import { signedIn } from './session';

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
  });

const allDepartments = (list: Department[]): Department[] =>
  list.flatMap((one) => [one, ...allDepartments(one.sub_departments)]);

const companyWith = (id: string | undefined) => companies.find((one) => one.id === Number(id));

const asGrade = ({ id, name }: Department) => ({ dept_id: id, dept_name: name });

const schoolData = ({ id, name, departments }: Company) => ({
  company_id: id,
  company_name: name,
  departments: departments.map(asGrade),
});
