import { createStack } from '@/ui/createStack';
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

const AuthStack = createStack({
  Starting,
  LogIn: { getComponent: () => LogIn },
  PasswordInput: { getComponent: () => PasswordInput },
  OrganizationLogIn: { getComponent: () => OrganizationLogIn },
  OrganizationPasswordInput: { getComponent: () => OrganizationPasswordInput },
  OrganizationIdLogIn: { getComponent: () => OrganizationIdLogIn },
  OrganizationConfirm: { getComponent: () => OrganizationConfirm },
  OnBoarding: { getComponent: () => OnBoarding },
  MobileNumberRegistration: { getComponent: () => MobileNumberRegistration },
  OtpRegistration: { getComponent: () => OtpRegistration },
  UserTypeSelect: { getComponent: () => UserTypeSelect },
  CityOSEmail: { getComponent: () => CityOSEmail },
  NameRegistration: { getComponent: () => NameRegistration },
  ProfileRegistration: { getComponent: () => ProfileRegistration, initialParams: {} },
  PasswordRegistration: { getComponent: () => PasswordRegistration },
  TermAccept: {
    getComponent: () => TermAccept,
    options: { presentation: 'transparentModal', animation: 'none' },
  },
  Organization: { getComponent: () => Organization },
  QrCodeScan: { getComponent: () => QrCodeScan },
  ForgetPassword: { getComponent: () => ForgetPassword },
  ValidateSSOProviderDomain: { getComponent: () => ValidateSSOProviderDomain },
  OtpSelectSending: { getComponent: () => OtpSelectSending },
});

/** Log-in, sign-up and password reset. What a sign-up has collected lives as long as this stack. */
export default function Auth() {
  return (
    <RegistrationProvider>
      <AuthStack />
    </RegistrationProvider>
  );
}
