import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { navigationRef } from '@/app/navigation';
import { FloatingHeader } from './FloatingHeader';

const Stack = createStackNavigator();
const icon = (name: string) => screen.getByRole('button', { name });

/** Opens a screen three deep, and tells the current route. */
function open(header: ReactNode) {
  const Screen = () => <Text>screen</Text>;
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="Tab" component={Screen} />
        <Stack.Screen name="Auth" component={Screen} />
        <Stack.Screen name="Doctor">{() => header}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => {
    navigationRef.navigate('Auth');
    navigationRef.navigate('Doctor');
  });
  return () => navigationRef.getCurrentRoute()?.name;
}

test('the floating header leads back, over the sign-in page too, and home', () => {
  const now = open(<FloatingHeader back registerSSO close />);
  fireEvent.click(icon('back'));
  expect(now()).toBe('Tab');
  act(() => navigationRef.navigate('Doctor'));
  fireEvent.click(icon('Close'));
  expect(now()).toBe('Tab');
});
