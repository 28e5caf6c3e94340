import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen, waitFor } from '@testing-library/react';
import type { ComponentType } from 'react';
import { toConsultationPatient } from '@/app/consultation/consultationPatient';
import { navigationRef, openRoute } from '@/app/navigation';
import { AuthContext } from '@/app/stores/auth';
import { ConsultationProvider, useConsultation } from '@/app/stores/consultation';
import { PatientContext } from '@/app/stores/patients';
import { storeLanguage } from '@/i18n/language';
import { localService } from '@/service/localService';
import Consultation from '.';

const service = localService();
const Stack = createStackNavigator<Record<string, object | undefined>>();

beforeAll(() => storeLanguage('ja'));

test('each opening runs its own flow from the start, whatever is still open below', async () => {
  const { token } = await service.signIn();
  const patients = [{ id: 101, last_name: '山田', first_name: '太郎' }];
  let store!: ReturnType<typeof useConsultation>;
  const Elsewhere = () => {
    store = useConsultation();
    return null;
  };
  render(
    <AuthContext value={{ state: { initialized: true, token }, dispatch: () => {} }}>
      <PatientContext value={{ state: { patients }, dispatch: () => {} }}>
        <ConsultationProvider>
          <NavigationContainer ref={navigationRef}>
            <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
              <Stack.Screen name="Tab" component={Elsewhere} />
              <Stack.Screen name="Consultation" component={Consultation as ComponentType} />
              <Stack.Screen name="MedicalRecord" component={Elsewhere} />
            </Stack.Navigator>
          </NavigationContainer>
        </ConsultationProvider>
      </PatientContext>
    </AuthContext>,
  );
  const open = (...route: Parameters<typeof openRoute<'Consultation'>>) => act(() => openRoute(...route));
  const askAgain = () => ({ screen: 'Question', params: {}, ignoreReset: true });

  act(() => {
    store.dispatch({ type: 'UPDATE_DISEASE_TYPE', diseaseType: 'StressCheck' });
    store.dispatch({
      type: 'UPDATE_CONSULTATION_INFO',
      id: 301,
      screenName: 'AskAgain',
      patient: toConsultationPatient(patients[0]!),
    });
  });
  open('Consultation', askAgain());
  await waitFor(async () => expect(await service.requests('/diseases/301/questions')).toHaveLength(1));
  expect(screen.queryByText('ユーザー選択')).toBeNull();

  act(() => openRoute('MedicalRecord'));
  open('Consultation', { diseaseType: 'MiniStressCheck', designatedDoctorId: 51 });
  expect(await screen.findByText('ユーザー選択')).toBeTruthy();
  expect(store.state).toMatchObject({ diseaseType: 'MiniStressCheck', designatedDoctorId: 51 });

  act(() => openRoute('MedicalRecord'));
  open('Consultation', askAgain());
  await waitFor(async () => expect(await service.requests('/diseases/301/questions')).toHaveLength(2));
  expect(await service.requests('/groups')).toEqual([]);
  expect(store.state).toMatchObject({ diseaseType: 'Consultation', designatedDoctorId: undefined });
});
