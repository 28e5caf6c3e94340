import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Unanswered } from '@/api/client/Unanswered';
import { tavroRailsApi } from '@/api/rails';
import { AuthProvider, useAuth } from '@/app/stores/auth';
import { IMLocalized } from '@/i18n/IMLocalized';
import { AlertHost } from '@/platform/alert';
import { localService } from '@/service/localService';
import { RegistrationProvider, useRegistration, type RegistrationAction } from './store';
import { useCreateAccount } from './useCreateAccount';

const service = localService();

const Stores = ({ children }: { children: ReactNode }) => (
  <AuthProvider>
    <RegistrationProvider>{children}</RegistrationProvider>
    <AlertHost />
  </AuthProvider>
);

function openTerms(accessToken?: string, ...actions: RegistrationAction[]) {
  const useTerms = () => ({
    ...useCreateAccount(accessToken),
    auth: useAuth(),
    registration: useRegistration(),
  });
  const { result } = renderHook(useTerms, { wrapper: Stores });
  act(() => {
    result.current.auth.dispatch({ type: 'UPDATE_MOBILE_NUMBER', mobileNumber: '+818011112222' });
    actions.forEach(result.current.registration.dispatch);
  });
  return result;
}

const name = { type: 'UPDATE_NAME', lastName: '佐藤', firstName: '健太' } as const;
const user = {
  id: 9,
  authentication_token: 'new-token',
  patients: [{ id: 90 }],
  company_detail: { company_code: 'HIKARI01' },
};
const person = ['first_name', 'last_name', 'gender', 'date_of_birth', 'domain_type', 'company_type'];

test.each([
  {
    who: 'an employee, whose company comes next',
    provider: { domainType: 'google', companyId: 7, companyType: 'company', email: 'kenta@hikari.example' },
    sent: [...person, 'is_user_sso', 'email'],
    session: {
      isVeltoUser: false,
      isSSOUser: true,
      company_id: 7,
      companyType: 'company',
      companyCode: 'HIKARI01',
      flagNeedDisplayNotificationScreen: true,
      flagAuthIsProcessing: true,
    },
  },
  {
    who: 'a member of the partner organisation, who goes straight home',
    provider: { domainType: 'velto' },
    sent: person,
    session: {
      isVeltoUser: true,
      isSSOUser: false,
      flagNeedDisplayNotificationScreen: undefined,
      flagAuthIsProcessing: undefined,
    },
  },
])('a business address opens the session of $who', async ({ provider, sent, session }) => {
  await service.fail({ path: '/user_ssos', status: 200, body: { status: 1, result: { user } } });
  await service.fail({ path: '/verify_velto_user', status: 200, body: { status: 1 } });
  const terms = openTerms('provider-token', name, { type: 'UPDATE_SSO_INFO', ...provider });

  await act(() => terms.current.createAccount());
  expect(terms.current.auth.state).toMatchObject({
    token: 'new-token',
    patientId: 90,
    screenName: 'Registration',
    currentUser: { id: 9 },
    ...session,
  });
  const [request] = await service.requests('/user_ssos');
  expect(request?.headers['access-token']).toBe('provider-token');
  expect((request?.body as { name: string }[]).map((part) => part.name)).toEqual(sent);
});

const taken = 'こちらのメールアドレスは既に登録されています。';

test.each([
  { message: taken, told: taken, hint: '' },
  { message: '', told: IMLocalized('txt_regist_fail'), hint: '' },
  { message: taken, told: taken, isSecondTry: true, hint: IMLocalized('txt_unanswered_account') },
])('a refusal is told as "$told" with the hint "$hint", and cannot be repeated', async (refusal) => {
  const { message, told, hint, isSecondTry } = refusal;
  await service.fail({ path: '/users', status: 200, body: { status: 0, message } });
  const terms = openTerms(undefined, name);
  if (isSecondTry) {
    jest.spyOn(tavroRailsApi.users, 'postUser').mockRejectedValueOnce(new Unanswered('account', undefined));
    await act(() => terms.current.createAccount());
    fireEvent.click(await screen.findByRole('button', { name: 'OK' }));
  }
  await act(() => terms.current.createAccount());
  expect((await screen.findByRole('alertdialog', { name: told })).textContent).toBe(`${told}${hint}OK`);
  // But left, for the form.
  expect(terms.current).toMatchObject({ isBusy: true, isSending: false });
  fireEvent.click(screen.getByRole('button'));
});

test('a request that fails can be sent again', async () => {
  await service.fail({ path: '/users' });
  const terms = openTerms(undefined, name);
  await act(() => terms.current.createAccount());
  await waitFor(() => expect(terms.current.isBusy).toBe(false));
  expect(terms.current.auth.state.token).toBeUndefined();
});
