import { createStackNavigator } from '@react-navigation/stack';
import { Placeholder } from '@/app/Placeholder';
import type { Routes } from '@/app/routes';
import { ownHeaders } from '@/app/screenOptions';
import { LogIn } from './LogIn';
import { MobileNumberRegistration } from './MobileNumberRegistration';
import { OnBoarding } from './OnBoarding';
import { OtpRegistration } from './OtpRegistration';
import { PasswordInput } from './PasswordInput';
import { Starting } from './Starting';
import { RegistrationProvider } from './store';

const Stack = createStackNavigator<Pick<Routes, keyof Routes>>();

/** Log-in, sign-up and password reset. What a sign-up has collected lives as long as this stack. */
export default function Auth() {
  return (
    <RegistrationProvider>
      <Stack.Navigator screenOptions={ownHeaders}>
        <Stack.Screen name="Starting" component={Starting} />
        <Stack.Screen name="LogIn" component={LogIn} />
        <Stack.Screen name="PasswordInput" component={PasswordInput} />
        <Stack.Screen name="OrganizationLogIn" component={Placeholder} />
        <Stack.Screen name="OrganizationPasswordInput" component={Placeholder} />
        <Stack.Screen name="OrganizationIdLogIn" component={Placeholder} />
        <Stack.Screen name="OrganizationConfirm" component={Placeholder} />
        <Stack.Screen name="OnBoarding" component={OnBoarding} />
        <Stack.Screen name="MobileNumberRegistration" component={MobileNumberRegistration} />
        <Stack.Screen name="OtpRegistration" component={OtpRegistration} />
        <Stack.Screen name="UserTypeSelect" component={Placeholder} />
        <Stack.Screen name="CityOSEmail" component={Placeholder} />
        <Stack.Screen name="NameRegistration" component={Placeholder} />
        <Stack.Screen name="ProfileRegistration" component={Placeholder} initialParams={{}} />
        <Stack.Screen name="PasswordRegistration" component={Placeholder} />
        <Stack.Screen name="TermAccept" component={Placeholder} options={{ animation: 'none' }} />
        <Stack.Screen name="Organization" component={Placeholder} />
        <Stack.Screen name="QrCodeScan" component={Placeholder} />
        <Stack.Screen name="ForgetPassword" component={Placeholder} />
        <Stack.Screen name="ValidateSSOProviderDomain" component={Placeholder} />
        <Stack.Screen name="OtpSelectSending" component={Placeholder} />
      </Stack.Navigator>
    </RegistrationProvider>
  );
}
