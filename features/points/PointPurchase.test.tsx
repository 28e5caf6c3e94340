import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { tavroRailsApi } from '@/api/rails';
import { toConsultationPatient } from '@/app/consultation/consultationPatient';
import { openRoute } from '@/app/navigation';
import { clearSession } from '@/app/session/clearSession';
import { openApp, shows } from '@/app/shell/testApp';
import { AuthContext } from '@/app/stores/auth';
import { PointProvider } from '@/app/stores/points';
// The app loads them when they are first opened, which here may take longer than a test waits.
import '@/features/consultation';
import '@/features/profile';
import { setLookup } from '@/i18n/IMLocalized';
import { AlertHost } from '@/platform/alert';
import { device } from '@/platform/device';
import { kv } from '@/platform/kv';
import { purchases } from '@/platform/purchases';
import { testPurchases } from '@/platform/testPurchases';
import { localService } from '@/service/localService';
import { PointPurchase } from './PointPurchase';

const service = localService();
const Stack = createStackNavigator();

beforeAll(() => {
  Object.assign(purchases, testPurchases);
  device.localeTag = 'ja-JP';
  setLookup(false);
});

const tap = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }));

/** The screen as one account opens and closes it */
const page = (session: { token: string; authId: string }, isOpen: boolean) => (
  <AuthContext value={{ state: { initialized: true, ...session }, dispatch: () => {} }}>
    <PointProvider>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="PointPurchase">{() => isOpen && <PointPurchase />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
      <AlertHost />
    </PointProvider>
  </AuthContext>
);
const reports = () => service.requests('/point_purchase_iap');

test('points that were paid for arrive once, even when the server could not be told at first', async () => {
  const { token, authId } = await service.signIn();
  const app = (isOpen: boolean, owner = authId) => page({ token, authId: owner }, isOpen);
  await service.fail({ path: '/point_purchase_iap', status: 500, times: 1 });
  const { rerender } = render(app(true));

  await tap(/^320ポイント/);
  // While one purchase runs, another row does nothing.
  await tap(/^12000ポイント/);
  await tap('購入する');
  expect(await screen.findByText(/次にこの画面を開いたとき/)).toBeTruthy();
  await tap('OK');
  expect(screen.queryByRole('alertdialog')).toBeNull();
  const failed = await reports();
  expect(failed.map(({ body }) => body)).toEqual(failed.map(() => ({ point_id: 3 })));

  // The store can't be told at first either.
  purchases.finish = async () => {
    purchases.finish = testPurchases.finish;
    throw new Error('The store does not answer');
  };
  // Whoever uses the phone in between gets no points of it.
  rerender(app(false));
  rerender(app(true, '2'));
  await screen.findByRole('button', { name: /^320ポイント/ });
  rerender(app(false));
  rerender(app(true));
  expect(await screen.findByText('ポイント購入が完了しました')).toBeTruthy();
  expect(screen.getByText('320')).toBeTruthy();
  await tap('OK');
  await screen.findByText('何かがおかしい');
  await tap('OK');

  rerender(app(false));
  rerender(app(true));
  await screen.findByText('320ポイント追加');
  await waitFor(async () => expect(await reports()).toHaveLength(failed.length + 1));
});

test('a purchase that the store did not finish, though it said so, gives no points again', async () => {
  const session = await service.signIn();
  jest.spyOn(purchases, 'finish').mockResolvedValueOnce();
  const { rerender } = render(page(session, true));
  await tap(/^320ポイント/);
  await tap('購入する');
  await screen.findByText('ポイント購入が完了しました');
  await tap('OK');
  expect(await testPurchases.unfinished()).toHaveLength(1);

  rerender(page(session, false));
  rerender(page(session, true));
  await waitFor(async () => expect(await testPurchases.unfinished()).toEqual([]));
  expect(await reports()).toHaveLength(1);
});

const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

test.each<[string, object, boolean, string?]>([
  ['its own, whose answer got lost', { at: minutesAgo(0), ids: [] }, false],
  ['its own, with the hour alone', { at: minutesAgo(0), ids: [] }, false, '10:41'],
  ['its own, dated by an era', { at: minutesAgo(0), ids: [] }, false, '令和8年12月30日'],
  ['another phone bought them later', { at: minutesAgo(5), ids: [] }, true],
  ['it had them before', { at: minutesAgo(0), ids: [4] }, true],
  ['an earlier version of the app kept no time', [], true],
])('the history has as many points as wait in the store: %s', async (_, report, isReported, worded = '') => {
  const session = await service.signIn();
  await kv.set('reportedPurchase paid', JSON.stringify(report));
  // They may have logged out in between.
  await clearSession();
  const waiting = { id: 'paid', productId: 'com.tavro.patient.300pt' };
  await kv.set('testPurchases', JSON.stringify([waiting]));
  await tavroRailsApi.pointPurchase.postPointPurchase(session.token, { point_id: 3 });
  if (worded) {
    const result = [{ history: [{ id: 4, created_at: worded, referral_point: 320 }] }];
    await service.fail({ path: '/point_histories', status: 200, body: { result } });
  }

  render(page(session, true));
  await screen.findByText('ポイント購入が完了しました');
  expect(await reports()).toHaveLength(isReported ? 2 : 1);
  await waitFor(async () => expect(await testPurchases.unfinished()).toEqual([]));
  // Else it waits for the next test.
  await tap('OK');
});

test('a purchase that the server could not be told of keeps no other one waiting', async () => {
  const session = await service.signIn();
  const ofPoints = (points: number) => ({ id: `${points}`, productId: `com.tavro.patient.${points}pt` });
  await kv.set('testPurchases', JSON.stringify([ofPoints(300), ofPoints(500)]));
  await service.fail({ path: '/point_purchase_iap', status: 500, times: 1 });
  render(page(session, true));
  await screen.findByText('ポイント購入が完了しました');
  await tap('OK');
  await screen.findByText(/次にこの画面を開いたとき/);
  await tap('OK');
  expect(await testPurchases.unfinished()).toEqual([ofPoints(300)]);
  await kv.remove('testPurchases');
});

test('who touches a package again after its report failed pays once, and is told wherever they are', async () => {
  const session = await service.signIn();
  await service.fail({ path: '/point_purchase_iap', status: 500, times: 1 });
  const { rerender } = render(page(session, true));
  await tap(/^320ポイント/);
  await tap('購入する');
  await screen.findByText(/次にこの画面を開いたとき/);
  await tap('OK');

  await tap(/^320ポイント/);
  rerender(page(session, false));
  await screen.findByText('ポイント購入が完了しました');
  expect(screen.queryByText('テスト購入')).toBeNull();
  await tap('OK');
  rerender(page(session, true));
  await screen.findByRole('button', { name: /^320ポイント/ });
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test('points bought in the account are told of there, and lead to no checkout that waits below', async () => {
  await openApp({ auth: await service.signIn(), defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('Consultation', { patient: toConsultationPatient({ id: 101 }), screen: 'PointPurchase' });
  await screen.findByRole('button', { name: /^320ポイント/ });
  openRoute('Profile');
  await shows('Menu');
  openRoute('Profile/PointPurchase');
  await tap(/^320ポイント/);
  await tap('購入する');
  await screen.findByText('ポイント購入が完了しました');
  await tap('OK');
  expect(screen.queryByRole('alertdialog')).toBeNull();
  await shows('PointPurchase');
});

test('who is answered with a purchase of another account reads whose points they are', async () => {
  const session = await service.signIn();
  const productId = 'com.tavro.patient.300pt';
  jest.spyOn(purchases, 'buy').mockResolvedValueOnce({ id: 'waiting', productId, account: 'another' });
  render(page(session, true));
  await tap(/^320ポイント/);
  await screen.findByText(/別のアカウント/);
  await tap('OK');
  expect(await reports()).toEqual([]);
});

test.each([
  ['the session has ended', () => service.setState({ expired: true })],
  [
    'an empty page comes in place of an answer',
    () => service.fail({ path: '/point_purchase_iap', status: 200, times: 1 }),
  ],
])('what is paid for waits in the store where %s', async (_, happens) => {
  const session = await service.signIn();
  render(page(session, true));
  await screen.findByRole('button', { name: /^320ポイント/ });
  await happens();
  await tap(/^320ポイント/);
  await tap('購入する');
  await screen.findByText(/次にこの画面を開いたとき/);
  await tap('OK');
  expect(await testPurchases.unfinished()).toHaveLength(1);
  await kv.remove('testPurchases');
});
