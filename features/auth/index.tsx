import { createStackNavigator } from '@react-navigation/stack';
import type { Routes } from '@/app/routes';
import { ownHeaders } from '@/app/screenOptions';
import { CityOSEmail } from './CityOSEmail';
import { ForgetPassword } from './ForgetPassword';
import { LogIn } from './LogIn';
import { MobileNumberRegistration } from './MobileNumberRegistration';
import { NameRegistration } from './NameRegistration';
import { OnBoarding } from './OnBoarding';
import { Organization } from './Organization';
import { OrganizationConfirm } from './OrganizationConfirm';
import { OrganizationIdLogIn } from './OrganizationIdLogIn';
import { OrganizationLogIn } from './OrganizationLogIn';
import { OrganizationPasswordInput } from './OrganizationPasswordInput';
import { OtpRegistration } from './OtpRegistration';
import { OtpSelectSending } from './OtpSelectSending';
import { PasswordInput } from './PasswordInput';
import { PasswordRegistration } from './PasswordRegistration';
import { ProfileRegistration } from './ProfileRegistration';
import { QrCodeScan } from './QrCodeScan';
import { Starting } from './Starting';
import { TermAccept } from './TermAccept';
import { UserTypeSelect } from './UserTypeSelect';
import { ValidateSSOProviderDomain } from './ValidateSSOProviderDomain';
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
        <Stack.Screen name="OrganizationLogIn" component={OrganizationLogIn} />
        <Stack.Screen name="OrganizationPasswordInput" component={OrganizationPasswordInput} />
        <Stack.Screen name="OrganizationIdLogIn" component={OrganizationIdLogIn} />
        <Stack.Screen name="OrganizationConfirm" component={OrganizationConfirm} />
        <Stack.Screen name="OnBoarding" component={OnBoarding} />
        <Stack.Screen name="MobileNumberRegistration" component={MobileNumberRegistration} />
        <Stack.Screen name="OtpRegistration" component={OtpRegistration} />
        <Stack.Screen name="UserTypeSelect" component={UserTypeSelect} />
        <Stack.Screen name="CityOSEmail" component={CityOSEmail} />
        <Stack.Screen name="NameRegistration" component={NameRegistration} />
        <Stack.Screen name="ProfileRegistration" component={ProfileRegistration} initialParams={{}} />
        <Stack.Screen name="PasswordRegistration" component={PasswordRegistration} />
        <Stack.Screen
          name="TermAccept"
          component={TermAccept}
          options={{ presentation: 'transparentModal', animation: 'none' }}
        />
        <Stack.Screen name="Organization" component={Organization} />
        <Stack.Screen name="QrCodeScan" component={QrCodeScan} />
        <Stack.Screen name="ForgetPassword" component={ForgetPassword} />
        <Stack.Screen name="ValidateSSOProviderDomain" component={ValidateSSOProviderDomain} />
        <Stack.Screen name="OtpSelectSending" component={OtpSelectSending} />
      </Stack.Navigator>
    </RegistrationProvider>
  );
}
