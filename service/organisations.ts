import { Hono } from 'hono';
import type { Env } from './env';
import { bodyOf, ok, refuse } from './envelope';
import { companies, type Department } from './seeds/companies';
import { signedIn } from './session';

const unknownCode = '企業コードが正しくありません。';

export const organisations = new Hono<Env>()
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
  });

const allDepartments = (list: Department[]): Department[] =>
  list.flatMap((one) => [one, ...allDepartments(one.sub_departments ?? [])]);
