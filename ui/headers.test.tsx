import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { navigationRef } from '@/app/navigation';
import { ConsultationProvider, useConsultation, type DiseaseType } from '@/app/stores/consultation';
import { ConsultationHeader } from './ConsultationHeader';
import { FloatingHeader } from './FloatingHeader';

const Stack = createStackNavigator();
const icon = (name: string) => screen.getByRole('button', { name });

/** Opens a screen three deep with a consultation under way, and tells the current route and store. */
function open(header: ReactNode, diseaseType: DiseaseType = 'Consultation') {
  let store = {} as ReturnType<typeof useConsultation>;
  const Probe = () => {
    store = useConsultation();
    return null;
  };
  const Screen = () => <Text>screen</Text>;
  render(
    <ConsultationProvider>
      <Probe />
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="Tab" component={Screen} />
          <Stack.Screen name="Auth" component={Screen} />
          <Stack.Screen name="Doctor">{() => header}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </ConsultationProvider>,
  );
  act(() => {
    navigationRef.navigate('Auth');
    navigationRef.navigate('Doctor');
    store.dispatch({ type: 'UPDATE_DISEASE_TYPE', diseaseType });
    store.dispatch({ type: 'UPDATE_DISEASE_ID', id: 7 });
  });
  return () => ({ route: navigationRef.getCurrentRoute()?.name, diseaseId: store.state.diseaseId });
}

test('the floating header leads back, over the sign-in page too, and home', () => {
  const now = open(<FloatingHeader back registerSSO close />);
  fireEvent.click(icon('back'));
  expect(now()).toEqual({ route: 'Tab', diseaseId: 7 });
  act(() => navigationRef.navigate('Doctor'));
  fireEvent.click(icon('Close'));
  expect(now()).toEqual({ route: 'Tab', diseaseId: undefined });
});

test.each([
  ['Consultation', undefined],
  ['PCRCheck', 7],
] as const)('closing a flow of kind %s leaves the condition %s', (diseaseType, diseaseId) => {
  const close = jest.fn();
  const now = open(<ConsultationHeader close={close} />, diseaseType);
  fireEvent.click(icon('Close'));
  expect(close).toHaveBeenCalledTimes(1);
  expect(now()).toEqual({ route: 'Doctor', diseaseId });
});
