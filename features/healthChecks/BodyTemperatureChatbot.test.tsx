import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen, waitFor } from '@testing-library/react';
import { PointerEventsCheckLevel, userEvent as events } from '@testing-library/user-event';
import { toConsultationPatient } from '@/app/consultation/consultationPatient';
import { goBack, navigationRef, openRoute } from '@/app/navigation';
import { AuthContext } from '@/app/stores/auth';
import { ConsultationProvider, useConsultation } from '@/app/stores/consultation';
import { AlertHost } from '@/platform/alert';
import { localService } from '@/service/localService';
import { BodyTemperatureChatbot } from './BodyTemperatureChatbot';

const service = localService();
// These taps don't wait until a new card takes them.
const userEvent = events.setup({ pointerEventsCheck: PointerEventsCheckLevel.Never });
const Stack = createStackNavigator<Record<string, object | undefined>>();

/** Taps the last one, which stands on the open card. */
async function tap(name: string | RegExp) {
  await userEvent.click((await screen.findAllByLabelText(name)).at(-1)!);
}

test('the check asks what the answers call for, takes nothing of an earlier one along, and is sent', async () => {
  const { token } = await service.signIn();
  let store!: ReturnType<typeof useConsultation>;
  const Home = () => {
    store = useConsultation();
    return null;
  };
  const Consultation = () => (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      <Stack.Screen name="BodyTemperatureChatbot" component={BodyTemperatureChatbot} />
    </Stack.Navigator>
  );
  render(
    <AuthContext value={{ state: { initialized: true, token }, dispatch: () => {} }}>
      <ConsultationProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
            <Stack.Screen name="Home" component={Home} />
            <Stack.Screen name="Consultation" component={Consultation} />
            <Stack.Screen name="MedicalRecord" component={Home} />
          </Stack.Navigator>
        </NavigationContainer>
        <AlertHost />
      </ConsultationProvider>
    </AuthContext>,
  );
  act(() => store.dispatch({ type: 'SELECTED_PATIENT', patient: toConsultationPatient({ id: 101 }) }));
  const open = () => act(() => openRoute('Consultation/BodyTemperatureChatbot'));
  open();
  await tap(/^体温 -/);
  await tap('回答する');
  expect(store.state.answers).toHaveLength(1);
  act(goBack);
  await userEvent.click(await screen.findByRole('button', { name: 'Leave' }));

  open();
  await screen.findByText('1/5');
  await tap(/^体温 -/);
  await tap('回答する');
  await tap('OK');
  await tap('元気');
  await tap('OK');
  await screen.findByText('4/4');
  await tap('編集');
  await tap('少し調子が悪い');
  await userEvent.click(screen.getAllByLabelText('OK')[0]!);
  await screen.findByText('4/5');
  await tap('せき');
  await tap('OK');
  await tap('いつもどおり');
  await tap('OK');
  await tap('回答を送信する');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('MedicalRecord'));

  const [request] = await service.requests('/submit_temperatures');
  const sent = (request?.body as { temp_answers_attributes: { answer_id: number[] }[] })
    .temp_answers_attributes;
  expect(sent.map(({ answer_id }) => answer_id)).toEqual([[21], [expect.any(Number)], [137], [141], [156]]);
});
