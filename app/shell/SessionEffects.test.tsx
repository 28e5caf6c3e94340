import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { useEffect, type Dispatch } from 'react';
import { appconf } from '@/api/client/appconf';
import { tavroRailsApi } from '@/api/rails';
import { goBack, navigationRef, openRoute } from '@/app/navigation';
import { useAuth, type AuthAction, type Session } from '@/app/stores/auth';
import { useCoupons } from '@/app/stores/coupons';
import { useMessages } from '@/app/stores/messages';
import { usePatients } from '@/app/stores/patients';
import { usePoints } from '@/app/stores/points';
// The app loads it when it is first opened, which here may take longer than a test waits.
import '@/features/members';
import { IMLocalized } from '@/i18n/IMLocalized';
import { kv } from '@/platform/kv';
import { push, type PushData } from '@/platform/push';
import { localService } from '@/service/localService';
import { openApp } from './testApp';

const service = localService();

interface Stores {
  auth: ReturnType<typeof useAuth>['state'];
  patients: ReturnType<typeof usePatients>['state']['patients'];
  points: number;
  messages: ReturnType<typeof useMessages>['state']['messages'];
}
let stores: Stores;
let dispatch: Dispatch<AuthAction>;
let seenCoupons: (number | undefined)[];
/** Called when a session has begun and its loads are under way. */
let onSession = () => {};

function Probe() {
  const auth = useAuth();
  const { patients } = usePatients().state;
  const { points } = usePoints().state;
  const { messages } = useMessages().state;
  const { scannedId } = useCoupons().state;
  useEffect(() => {
    stores = { auth: auth.state, patients, points, messages };
    dispatch = auth.dispatch;
  });
  useEffect(() => {
    if (auth.state.token) onSession();
  }, [auth.state.token]);
  useEffect(() => void seenCoupons.push(scannedId), [scannedId]);
  return null;
}

async function open(auth?: Session) {
  seenCoupons = [];
  await openApp({ auth }, <Probe />);
  await waitFor(() => expect(stores.auth.initialized).toBe(true));
}

const shownRoute = () => navigationRef.getCurrentRoute()?.name;

test('a session brings its members, points, notices and user, and registers the device', async () => {
  jest.spyOn(push, 'token').mockResolvedValue('token');
  await open(await service.signIn({ login: '+819033334444', password: 'Hikari12345' }));
  await waitFor(() => expect(stores.points).toBe(3000));
  expect(stores.patients.map(({ id }) => id)).toEqual([501, 502, 503]);
  expect(stores.patients[0]).toMatchObject({
    relationship: { name: '本人' },
    organization: { company_code: 'HIKARI01', departmentName: '第一製造課', company_ipad_user: true },
  });
  await waitFor(() => expect(stores.auth.currentUser?.id).toBe(5));
  await waitFor(async () => {
    const [registration] = await service.requests('/devise_tokens');
    expect(registration?.body).toMatchObject({ tokenable_id: '5', devise_type: 'Android' });
  });
});

test('members and push messages come with the next try when the server refused them at first', async () => {
  const later = setTimeout;
  const withoutPause = (run: () => void, ms?: number) => later(run, ms === 10_000 ? 0 : ms);
  globalThis.setTimeout = withoutPause as typeof setTimeout;
  await service.fail({ path: '/patients', times: 1, status: 200, body: { status: 0 } });
  const failures = 1 + appconf.retry_interval.length;
  await service.fail({ path: '/devise_tokens', times: failures, status: 500 });
  await open(await service.signIn());
  await waitFor(() => expect(stores.patients.length).toBeGreaterThan(0));
  await waitFor(async () => expect(await service.requests('/devise_tokens')).toHaveLength(failures + 1));
  globalThis.setTimeout = later;
});

test('the members are there before the names of their relationships, which an open editor gets, too', async () => {
  const { relationShips } = tavroRailsApi;
  const ask = relationShips.getRelationShip;
  let answer = () => {};
  const patience = new Promise<void>((resolve) => (answer = resolve));
  jest.spyOn(relationShips, 'getRelationShip').mockImplementation((token) => patience.then(() => ask(token)));
  await open(await service.signIn());
  await waitFor(() => expect(stores.patients).toHaveLength(2));
  openRoute('Member/PatientAddModal', { member: stores.patients[1] });
  await screen.findByRole('button', { name: 'relationship' });
  answer();
  await screen.findByRole('button', { name: 'relationship 子' });
  expect(stores.patients[1]?.relationship?.name).toBe('子');
  jest.restoreAllMocks();
});

test('replies that come after a log-out bring nothing back', async () => {
  await open();
  const session = await service.signIn();
  const begun = new Promise<void>((resolve) => (onSession = resolve));
  dispatch({ type: 'LOG_IN', ...session });
  await begun;
  dispatch({ type: 'LOG_OUT' });

  await waitFor(async () => expect(await service.requests('/user_notifications')).toHaveLength(1));
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(stores).toMatchObject({
    auth: { initialized: true, fromAuthFlow: false },
    patients: [],
    messages: [],
  });
  expect(stores.auth.currentUser).toBeUndefined();
});

test.each<[string, Partial<Session>, string, string?]>([
  ['a school opens its code reader', { companyType: 'school' }, 'SchoolQrModal'],
  [
    'a company shows its name',
    { companyType: 'company', company_id: 1, companyCode: 'HIKARI01' },
    'CompanyNameDisplayScreen',
  ],
  [
    'an unknown company code has to be typed',
    { companyType: 'company', company_id: 1, companyCode: '?' },
    'CompanyLinkScreen',
  ],
  ['another organisation has no step', { companyType: 'other' }, 'HomeTab'],
  ['without members there is no step either', { companyType: 'school' }, 'HomeTab', '/patients'],
])('after a sign-up, %s', async (_, organisation, route, failing = '') => {
  if (failing) await service.fail({ path: failing });
  await open();
  const session = await service.signIn();
  dispatch({ type: 'LOG_IN', ...session, ...organisation, fromAuthFlow: true, flagAuthIsProcessing: true });
  if (route === 'SchoolQrModal') fireEvent.click(await screen.findByText(IMLocalized('txt_continue')));
  await waitFor(() => expect(shownRoute()).toBe(route));
});

test.each([
  ['the back key skips it', goBack, 'HomeTab'],
  ['a log-out ends it', () => dispatch({ type: 'LOG_OUT' }), 'Starting'],
])('notifications are offered after a log-in; %s', async (_, leave, route) => {
  jest.spyOn(push, 'permitted').mockResolvedValue(false);
  await open();
  const flags = { fromAuthFlow: true, flagNeedDisplayNotificationScreen: true };
  dispatch({ type: 'LOG_IN', ...(await service.signIn()), ...flags });
  await screen.findByText(IMLocalized('txt_skip_now'));
  leave();
  await waitFor(() => expect(shownRoute()).toBe(route));
  jest.restoreAllMocks();
});

test('a refused session ends even when the device can not be cleared', async () => {
  await service.fail({ path: '/disease_list', status: 200, body: { status: 0 } });
  await open(await service.signIn());
  const alert = await screen.findByRole('alertdialog');
  const clear = jest.spyOn(kv, 'clear').mockRejectedValue(new Error('full'));
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  fireEvent.click(within(alert).getByRole('button'));
  await waitFor(() => expect(shownRoute()).toBe('Starting'));
  expect(warn).toHaveBeenCalled();
  warn.mockRestore();
  clear.mockRestore();
  expect(await kv.get('auth')).toBe('{"initialized":true,"fromAuthFlow":false}');
});

describe('push messages', () => {
  afterEach(() => jest.restoreAllMocks());

  test.each<[string, boolean, PushData, string]>([
    ['opens the inbox', true, { type: 'Consultation' }, 'Inbox'],
    ['opens the health check it asks for', true, { type: 'AttendBodyTemperatureBot' }, 'PatientSelect'],
    ['opens nothing for someone signed out', false, { type: 'Consultation' }, 'Starting'],
  ])('the tap that started the app %s', async (_, isSignedIn, data, route) => {
    jest.spyOn(push, 'launchedBy').mockResolvedValue(data);
    await open(isSignedIn ? await service.signIn() : undefined);
    await waitFor(() => expect(shownRoute()).toBe(route));
  });

  test('a reminder brings the check that is open to the front, from below what was opened since', async () => {
    let tap = (_: PushData) => {};
    jest.spyOn(push, 'onTap').mockImplementation((listener) => {
      tap = listener;
      return () => {};
    });
    await open(await service.signIn());
    for (const type of ['AttendBodyTemperatureBot', 'Consultation', 'AttendBodyTemperatureBot']) {
      act(() => tap({ type }));
    }
    expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([
      'Tab',
      'Message',
      'Consultation',
    ]);

    // Another one is begun for somebody else.
    act(() => openRoute('Consultation', { diseaseType: 'StressCheck' }));
    act(() => openRoute('Consultation', { diseaseType: 'StressCheck' }));
    expect(navigationRef.getRootState()?.routes).toHaveLength(5);
  });

  test('a coupon that is scanned twice is seen twice', async () => {
    let receive = (_: PushData) => {};
    jest.spyOn(push, 'onForeground').mockImplementation((listener) => {
      receive = listener;
      return () => {};
    });
    await open(await service.signIn());
    receive({ type: 'Coupon_Used', coupon_id: '42' });
    await waitFor(() => expect(seenCoupons).toEqual([undefined, 42]));
    receive({ type: 'Coupon_Used', coupon_id: '42' });
    await waitFor(() => expect(seenCoupons).toEqual([undefined, 42, undefined, 42]));
  });
});
