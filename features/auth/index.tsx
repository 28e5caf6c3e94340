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
import { RegistrationProvider } from './store';
import { TermAccept } from './TermAccept';
import { UserTypeSelect } from './UserTypeSelect';
import { ValidateSSOProviderDomain } from './ValidateSSOProviderDomain';

const Stack = createStackNavigator<Pick<Routes, keyof Routes>>();

/** Log-in, sign-up and password reset. What a sign-up has collected lives as long as this stack. */
export default function Auth() {
  return (
    <RegistrationProvider>
      <Stack.Navigator screenOptions={ownHeaders}>
        <Stack.Screen name="Starting" component={Starting} />
        <Stack.Screen name="LogIn" getComponent={() => LogIn} />
        <Stack.Screen name="PasswordInput" getComponent={() => PasswordInput} />
        <Stack.Screen name="OrganizationLogIn" getComponent={() => OrganizationLogIn} />
        <Stack.Screen name="OrganizationPasswordInput" getComponent={() => OrganizationPasswordInput} />
        <Stack.Screen name="OrganizationIdLogIn" getComponent={() => OrganizationIdLogIn} />
        <Stack.Screen name="OrganizationConfirm" getComponent={() => OrganizationConfirm} />
        <Stack.Screen name="OnBoarding" getComponent={() => OnBoarding} />
        <Stack.Screen name="MobileNumberRegistration" getComponent={() => MobileNumberRegistration} />
        <Stack.Screen name="OtpRegistration" getComponent={() => OtpRegistration} />
        <Stack.Screen name="UserTypeSelect" getComponent={() => UserTypeSelect} />
        <Stack.Screen name="CityOSEmail" getComponent={() => CityOSEmail} />
        <Stack.Screen name="NameRegistration" getComponent={() => NameRegistration} />
        <Stack.Screen
          name="ProfileRegistration"
          getComponent={() => ProfileRegistration}
          initialParams={{}}
        />
        <Stack.Screen name="PasswordRegistration" getComponent={() => PasswordRegistration} />
        <Stack.Screen
          name="TermAccept"
          getComponent={() => TermAccept}
          options={{ presentation: 'transparentModal', animation: 'none' }}
        />
        <Stack.Screen name="Organization" getComponent={() => Organization} />
        <Stack.Screen name="QrCodeScan" getComponent={() => QrCodeScan} />
        <Stack.Screen name="ForgetPassword" getComponent={() => ForgetPassword} />
        <Stack.Screen name="ValidateSSOProviderDomain" getComponent={() => ValidateSSOProviderDomain} />
        <Stack.Screen name="OtpSelectSending" getComponent={() => OtpSelectSending} />
      </Stack.Navigator>
    </RegistrationProvider>
  );
}
