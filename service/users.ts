import { Hono, type Context } from 'hono';
import { consultationsIn, isAnswered } from './consultations';
import { deviceTokensIn } from './deviceTokens';
import type { Env } from './env';
import { bodyOf, formOf, ok, plain, refuse } from './envelope';
import { balanceOf } from './points';
import { newAccount, newPatient, type Account } from './seeds/accounts';
import { companyKind } from './seeds/companies';
import {
  accountsIn,
  emailTaken,
  findAccount,
  openSession,
  patientOf,
  residentsIn,
  sessionsIn,
  signedIn,
  type SignedIn,
  unknownPatient,
  usedEmail,
  userRecord,
} from './session';
import {
  badNumber,
  CODE,
  codesIn,
  isNumber,
  numberChangesIn,
  unknownNumber,
  wrongCode,
  type Code,
} from './signIn';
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
    if (findAccount(state, mobileNumber)) return refuse(c, usedNumber);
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
    return plain(c, {
      company:
        company && membership
          ? {
              id: company.id,
              name: company.name,
              ...companyKind(company),
              company_ipad_user: isSharedTablet,
              health_check: !!company.hasHomeCare,
              home_patient_consultation: !!company.hasHomeCare,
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
      (one) => one.accountId === account.id && !one.is_cancel && !isAnswered(one),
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
      return refuse(c, wrongPassword);
    }
    const fault = passwordFault(change);
    if (fault) return refuse(c, fault);
    account.password = change.password!;
    sessionsIn(state).delete(token);
    return ok(c, { user: openSession(state, account) }, { message: 'パスワードを変更しました。' });
  })

  .put('/users/:id/change_email', signedIn, async (c) => {
    const { account, state } = c.var;
    const { current_password, email = '' } = await bodyOf<{ current_password: string; email: string }>(c);
    if (!isOwner(c)) return refuse(c, unknownPatient);
    if (!isOwnPassword(account, current_password)) return refuse(c, wrongPassword);
    if (!/^\S+@\S+$/.test(email)) return refuse(c, 'メールアドレスの形式が正しくありません。');
    if (emailTaken(state, email)) return refuse(c, usedEmail);
    account.email = email;
    account.patients[0].email = email;
    return ok(c, {}, { message: 'メールアドレスを変更しました。' });
  })
  .post('/change_mobile_requests', signedIn, async (c) => {
    const { account, state } = c.var;
    const { current_password, new_mobile_number = '' } = await bodyOf<{
      current_password: string;
      new_mobile_number: string;
    }>(c);
    if (!isOwnPassword(account, current_password)) return refuse(c, wrongPassword);
    if (!isNumber(new_mobile_number)) return refuse(c, badNumber);
    if (findAccount(state, new_mobile_number)) return refuse(c, usedNumber);
    numberChangesIn(state).set(new_mobile_number, account.id);
    return ok(c);
  })
  .put('/change_mobile_requests/resend_otp', signedIn, async (c) => {
    const { mobile_number = '' } = await bodyOf<Code>(c);
    return numberChangesIn(c.var.state).get(mobile_number) === c.var.account.id
      ? ok(c)
      : refuse(c, unknownNumber);
  })
  .put('/verify_otp_change_mobile', signedIn, async (c) => {
    const { account, state } = c.var;
    const { mobile_number = '', otp } = await bodyOf<Code>(c);
    if (numberChangesIn(state).get(mobile_number) !== account.id || otp !== CODE) return refuse(c, wrongCode);
    if (findAccount(state, mobile_number)) return refuse(c, usedNumber);
    numberChangesIn(state).delete(mobile_number);
    account.mobileNumber = mobile_number;
    account.patients[0].mobile_number = mobile_number;
    return ok(c, {}, { message: '電話番号を変更しました。' });
  })
  .delete('/users/:id', signedIn, async (c) => {
    const { account, state } = c.var;
    const { current_password } = await bodyOf<{ current_password: string }>(c);
    if (!isOwner(c)) return refuse(c, unknownPatient);
    if (!isOwnPassword(account, current_password)) return refuse(c, wrongPassword);
    drop(accountsIn(state), (one) => one === account);
    drop(consultationsIn(state), ({ accountId }) => accountId === account.id);
    for (const [token, id] of sessionsIn(state)) if (id === account.id) sessionsIn(state).delete(token);
    for (const [token, id] of deviceTokensIn(state)) {
      if (Number(id) === account.id) deviceTokensIn(state).delete(token);
    }
    for (const resident of residentsIn(state)) {
      if (resident.accountId === account.id) delete resident.accountId;
    }
    return ok(c, {}, { message: '退会しました。' });
  });

const wrongPassword = '現在のパスワードが間違っています。';
const usedNumber = 'この電話番号は既に登録されています。';

/** Where a path takes a user's id, it is that of the owner's patient record. */
const isOwner = (c: Context<SignedIn>) => patientOf(c) === c.var.account.patients[0];

function drop<Row>(list: Row[], isGone: (row: Row) => boolean) {
  list.splice(0, list.length, ...list.filter((row) => !isGone(row)));
}

/** Accounts of an identity provider have no password to give. */
const isOwnPassword = ({ password }: Account, given?: string) => !password || password === given;

function passwordFault({ password = '', password_confirmation }: Partial<NewPassword>) {
  if (password !== password_confirmation) return 'パスワードが一致しません。';
  if (!/^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)[!-~]{8,48}$/.test(password)) {
    return 'パスワードは8文字以上48文字以下で、大文字と小文字、数字を1つずつ含めてください。';
  }
  return undefined;
}
