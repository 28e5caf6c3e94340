import { Hono } from 'hono';
import { consultationsIn } from './consultations';
import type { Env } from './env';
import { bodyOf, formOf, ok, refuse } from './envelope';
import { balanceOf } from './points';
import { newAccount, newPatient } from './seeds/accounts';
import {
  accountsIn,
  emailTaken,
  findAccount,
  openSession,
  sessionsIn,
  signedIn,
  unknownPatient,
  usedEmail,
  userRecord,
} from './session';
import { CODE, codesIn, unknownNumber, wrongCode, type Code } from './signIn';
import { nextId } from './state';

interface NewPassword extends Code {
  patient_id: number;
  current_password: string;
  password: string;
  password_confirmation: string;
}

export const users = new Hono<Env>()
  .post('/users/sign_in', async (c) => {
    const { login, password } = await bodyOf<{ login: string; password: string }>(c);
    const account = findAccount(c.var.state, login);
    return account?.password && account.password === password
      ? ok(c, { user: openSession(c.var.state, account) })
      : refuse(c, '電話番号またはパスワードが間違っています');
  })
  .get('/users', signedIn, (c) => ok(c, { user: userRecord(c.var.state, c.var.account, c.var.token) }))
  .delete('/users/sign_out', signedIn, (c) => {
    sessionsIn(c.var.state).delete(c.var.token);
    return ok(c);
  })
  .post('/users', async (c) => {
    const field = await formOf(c);
    const { state } = c.var;
    const mobileNumber = field('mobile_number');
    if (!codesIn(state).get(mobileNumber)) return refuse(c, '電話番号の認証が完了していません。');
    if (findAccount(state, mobileNumber)) return refuse(c, 'この電話番号は既に登録されています。');
    if (!field('first_name') || !field('last_name') || !field('date_of_birth')) {
      return refuse(c, '入力内容をご確認ください。');
    }
    if (emailTaken(state, field('email'))) return refuse(c, usedEmail);
    const password = field('password');
    const fault = passwordFault({ password, password_confirmation: field('password_confirmation') });
    if (fault) return refuse(c, fault);

    const owner = newPatient(nextId(state), {
      first_name: field('first_name'),
      last_name: field('last_name'),
      gender: Number(field('gender')),
      date_of_birth: field('date_of_birth'),
      email: field('email'),
      mobile_number: mobileNumber,
    });
    const account = newAccount(nextId(state), [owner], { mobileNumber, password, email: field('email') });
    accountsIn(state).push(account);
    codesIn(state).delete(mobileNumber);
    return ok(c, { user: openSession(state, account) });
  })

  .get('/check_user_status', signedIn, (c) => {
    const { company, membership, isSharedTablet } = c.var.account;
    return ok(c, {
      company:
        company && membership
          ? {
              id: company.id,
              name: company.name,
              company_type_id: company.kind === 'school' ? 3 : 1,
              company_code: company.company_code,
              company_ipad_user: isSharedTablet,
              health_check: false,
              home_patient_consultation: false,
            }
          : {},
      designation: membership?.designation ?? '',
      status: membership?.status ?? 0,
      c_department: membership?.c_department ?? null,
      company_ipad_user: isSharedTablet,
      available_referral_points_new: balanceOf(c.var.account),
      consultation: { company_user: 300 },
    });
  })
  .get('/users/:id/check_pending_consultation', signedIn, (c) => {
    const { account, state } = c.var;
    if (Number(c.req.param('id')) !== account.patients[0].id) return refuse(c, unknownPatient);
    const pending = consultationsIn(state).some(
      ({ accountId, is_cancel, doctor_response }) =>
        accountId === account.id && !is_cancel && !Object.keys(doctor_response).length,
    );
    return ok(c, { pending });
  })

  .post('/users/password', async (c) => {
    const { mobile_number = '', patient_id } = await bodyOf<NewPassword>(c);
    if (patient_id) {
      const known = accountsIn(c.var.state).some(({ patients }) =>
        patients.some(({ id }) => id === patient_id),
      );
      return known
        ? ok(c, {}, { message: 'パスワード再設定用のメールを送信しました。' })
        : refuse(c, unknownPatient);
    }
    if (!findAccount(c.var.state, mobile_number)) return refuse(c, unknownNumber);
    codesIn(c.var.state).set(mobile_number, false);
    return ok(c);
  })
  .post('/send_one_time_passwords', async (c) => {
    const { mobile_number = '' } = await bodyOf<Code>(c);
    const account = findAccount(c.var.state, mobile_number);
    if (!account) return refuse(c, unknownNumber);
    codesIn(c.var.state).set(mobile_number, false);
    return ok(c, { email: account.email });
  })
  .put('/users/password', async (c) => {
    const { mobile_number = '', reset_password_token, ...change } = await bodyOf<NewPassword>(c);
    const account = findAccount(c.var.state, mobile_number);
    if (!account || !codesIn(c.var.state).get(mobile_number) || reset_password_token !== CODE) {
      return refuse(c, wrongCode);
    }
    const fault = passwordFault(change);
    if (fault) return refuse(c, fault);
    account.password = change.password!;
    codesIn(c.var.state).delete(mobile_number);
    return ok(c);
  })
  .put('/users', signedIn, async (c) => {
    const change = await bodyOf<NewPassword>(c);
    const { account, state, token } = c.var;
    if (!account.password || change.current_password !== account.password) {
      return refuse(c, '現在のパスワードが間違っています。');
    }
    const fault = passwordFault(change);
    if (fault) return refuse(c, fault);
    account.password = change.password!;
    sessionsIn(state).delete(token);
    return ok(c, { user: openSession(state, account) }, { message: 'パスワードを変更しました。' });
  });

export function passwordFault({ password = '', password_confirmation }: Partial<NewPassword>) {
  if (password !== password_confirmation) return 'パスワードが一致しません。';
  if (!/^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)[!-~]{8,48}$/.test(password)) {
    return 'パスワードは8文字以上48文字以下で、大文字と小文字、数字を1つずつ含めてください。';
  }
  return undefined;
}
