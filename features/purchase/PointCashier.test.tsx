import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ComponentType } from 'react';
import { toConsultationPatient } from '@/app/consultation/consultationPatient';
import { answerOpener, goBack, navigationRef, openRoute } from '@/app/navigation';
import { AuthContext } from '@/app/stores/auth';
import { ConsultationProvider, initialConsultation, type ConsultationState } from '@/app/stores/consultation';
import { PatientContext } from '@/app/stores/patients';
import { PointProvider, usePoints } from '@/app/stores/points';
import { AlertHost } from '@/platform/alert';
import { localService } from '@/service/localService';
import { PointCashier } from './PointCashier';

const service = localService();
const Stack = createStackNavigator<Record<string, object | undefined>>();
const owner = { id: 101, last_name: '山田', first_name: '太郎' };
const patient = toConsultationPatient(owner);

let points: ReturnType<typeof usePoints>;

/** Opens the checkout of a consultation that has been answered. */
async function openCheckout(designatedDoctorId?: number) {
  const { token } = await service.signIn();
  const Home = () => {
    points = usePoints();
    return null;
  };
  const answer = { id: 1, choices: [], freeText: '頭が痛い', images: [] };
  const place = { que_position: 0, group_id: 0, group_position: 0, questionTypeId: 10 };
  const answered: ConsultationState = {
    ...initialConsultation,
    patient,
    diseaseId: 224,
    answers: [answer],
    questions: [{ title: '', questionId: 1, answer, ...place }],
    designatedDoctorId,
  };
  const Consultation = () => (
    <ConsultationProvider start={answered}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="Question" component={Home} />
        <Stack.Screen
          name="PointCashier"
          component={PointCashier as ComponentType}
          initialParams={{ consultationPriceId: 4 }}
        />
      </Stack.Navigator>
    </ConsultationProvider>
  );
  render(
    <AuthContext value={{ state: { initialized: true, token }, dispatch: () => {} }}>
      <PatientContext value={{ state: { patients: [owner] }, dispatch: () => {} }}>
        <PointProvider>
          <NavigationContainer ref={navigationRef}>
            <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
              <Stack.Screen name="Tab" component={Home} />
              <Stack.Screen name="Consultation" component={Consultation} />
            </Stack.Navigator>
          </NavigationContainer>
        </PointProvider>
        <AlertHost />
      </PatientContext>
    </AuthContext>,
  );
  act(() => points.dispatch({ type: 'INIT', points: 500 }));
  act(() => openRoute('Consultation', {}));
  act(() => openRoute('Consultation/PointCashier', {}));
}

const payButton = () => screen.findByRole('button', { name: /^上記の内容で医師に相談する/ });
const posts = async () =>
  (await service.requests('/consultations')).filter(({ method }) => method === 'POST');

test('the checkout knows the nominated doctor, and, opened again, whoever took their place', async () => {
  await openCheckout(51);
  expect(await screen.findByText('岡本 真理子')).toBeTruthy();
  expect(screen.getByText('指名相談料')).toBeTruthy();
  act(() => answerOpener(navigationRef.getCurrentRoute()!.key, { designatedDoctorId: 52 }));
  await screen.findByText('長谷川 健一');
  act(goBack);
  act(() => openRoute('Consultation/PointCashier', {}));
  expect(await screen.findByText('長谷川 健一')).toBeTruthy();
});

test('a nomination that is refused for its price is offered at the new one', async () => {
  const doctor = { id: 51, first_name: '真理子', last_name: '岡本', nomination_fee: '200' };
  await service.fail({ path: '/doctors/51', times: 1, status: 200, body: { status: 1, result: doctor } });
  await openCheckout(51);
  const pay = await payButton();
  await waitFor(() => expect(pay.getAttribute('aria-disabled')).toBeNull());
  await userEvent.click(pay);
  await screen.findByText('-500pt');
  // Nobody has read the new one yet.
  expect(screen.getByRole('button', { name: /^上記の内容で/ }).getAttribute('aria-disabled')).toBe('true');
  await userEvent.click(screen.getByRole('button', { name: 'OK' }));
});

test('a second tap on the way to the checkout pays nothing', async () => {
  await openCheckout();
  const pay = await payButton();
  expect(pay.getAttribute('aria-disabled')).toBe('true');
  await waitFor(() => expect(pay.getAttribute('aria-disabled')).toBeNull());
  await userEvent.click(pay);
  act(() => openRoute('Tab'));

  await screen.findByText('山田 太郎さんの相談が送信されました');
  expect(await posts()).toHaveLength(1);
  expect(points.state.points).toBe(200);
  await userEvent.click(screen.getByRole('button', { name: 'OK' }));
});

test('who is refused before sending reads why, and not to check the network', async () => {
  await openCheckout();
  const pay = await payButton();
  await waitFor(() => expect(pay.getAttribute('aria-disabled')).toBeNull());
  const message = 'ログインし直してください。';
  await service.fail({ path: '/check_user_status', status: 401, body: { status: 0, message } });
  await userEvent.click(pay);
  expect((await screen.findByRole('alert')).textContent).toBe(message);
  act(() => pay.click());
  act(goBack);
  await screen.findByRole('alertdialog', { name: message });
  await userEvent.click(screen.getByRole('button', { name: 'OK' }));
  expect(await posts()).toEqual([]);
});

test('who has fewer points than the bill says is led to more, and sends nothing', async () => {
  await openCheckout();
  await service.setState({ points: 100 });
  const pay = await payButton();
  await waitFor(() => expect(pay.getAttribute('aria-disabled')).toBeNull());
  await userEvent.click(pay);
  await screen.findByRole('button', { name: 'ポイントを購入する' });
  expect(await posts()).toEqual([]);
});

test('an empty page in place of an answer leaves open whether a doctor was asked', async () => {
  await openCheckout();
  await service.fail({ path: '/consultations', method: 'POST', status: 200, times: 1 });
  const pay = await payButton();
  await waitFor(() => expect(pay.getAttribute('aria-disabled')).toBeNull());
  await userEvent.click(pay);
  await screen.findByRole('alertdialog', { name: 'No answer from the server' });
  await userEvent.click(screen.getByRole('button', { name: 'OK' }));
  // The bill may ask for more points by now, and a further try fails: neither means that nothing was sent.
  const warns = () =>
    expect(screen.getByRole('alert').textContent).toMatch(/^Your consultation may have arrived/);
  warns();
  for (const status of [503, 504]) {
    await service.fail({ path: '/check_user_status', status, times: 3 });
    await waitFor(() => expect(pay.getAttribute('aria-disabled')).toBeNull());
    await userEvent.click(pay);
    await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
    warns();
  }
  act(goBack);
  act(() => openRoute('Consultation/PointCashier', {}));
  warns();
});
