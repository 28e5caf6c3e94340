import { useEffect } from 'react';
import { createStack } from '@/ui/createStack';
import { lazyScreen } from '@/ui/lazyScreen';
import { Starting } from './Starting';
import { RegistrationProvider } from './store';

const screens = () => import('./screens');

const LogIn = lazyScreen(screens, 'LogIn');

const AuthStack = createStack<'Auth'>({
  Starting,
  LogIn,
  PasswordInput: lazyScreen(screens, 'PasswordInput'),
  OrganizationLogIn: lazyScreen(screens, 'OrganizationLogIn'),
  OrganizationPasswordInput: lazyScreen(screens, 'OrganizationPasswordInput'),
  OrganizationIdLogIn: lazyScreen(screens, 'OrganizationIdLogIn'),
  OrganizationConfirm: lazyScreen(screens, 'OrganizationConfirm'),
  OnBoarding: lazyScreen(screens, 'OnBoarding'),
  MobileNumberRegistration: lazyScreen(screens, 'MobileNumberRegistration'),
  OtpRegistration: lazyScreen(screens, 'OtpRegistration'),
  UserTypeSelect: lazyScreen(screens, 'UserTypeSelect'),
  CityOSEmail: lazyScreen(screens, 'CityOSEmail'),
  NameRegistration: lazyScreen(screens, 'NameRegistration'),
  ProfileRegistration: lazyScreen(screens, 'ProfileRegistration'),
  PasswordRegistration: lazyScreen(screens, 'PasswordRegistration'),
  TermAccept: {
    component: lazyScreen(screens, 'TermAccept'),
    options: { presentation: 'transparentModal', animation: 'none' },
  },
  Organization: lazyScreen(screens, 'Organization'),
  QrCodeScan: lazyScreen(screens, 'QrCodeScan'),
  ForgetPassword: lazyScreen(screens, 'ForgetPassword'),
  ValidateSSOProviderDomain: lazyScreen(screens, 'ValidateSSOProviderDomain'),
  OtpSelectSending: lazyScreen(screens, 'OtpSelectSending'),
});

/** Log-in, sign-up and password reset. What a sign-up has collected lives as long as this stack. */
export function Auth() {
  useEffect(() => LogIn.preloadWhenIdle(), []);
  return (
    <RegistrationProvider>
      <AuthStack />
    </RegistrationProvider>
  );
}
