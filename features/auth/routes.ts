import type { SelectorItem } from '@/app/selectorItem';

/** How a one-time code is asked for: for a sign-up, or for a new password by SMS or by e-mail. */
export type CodePurpose = 'mobileLoginScreen' | 'fromPassword' | 'fromPasswordByMail';

declare module '@/app/routes' {
  interface Routes {
    'Auth/Starting': undefined;
    /** "LogIn" asks for the number of an account, anything else for that of a new one. */
    'Auth/LogIn': { screenName: 'LogIn' | 'Registration' };
    'Auth/PasswordInput': undefined;
    'Auth/OrganizationLogIn': undefined;
    'Auth/OrganizationPasswordInput': undefined;
    'Auth/OrganizationIdLogIn': undefined;
    'Auth/OrganizationConfirm': undefined;
    'Auth/OnBoarding': undefined;
    'Auth/MobileNumberRegistration': undefined;
    'Auth/OtpRegistration': { isRedirectForm: CodePurpose; email?: string };
    'Auth/UserTypeSelect': undefined;
    'Auth/CityOSEmail': undefined;
    /** `accessToken` is the identity provider's, when someone signs up with a business address. */
    'Auth/NameRegistration': { accessToken?: string } | undefined;
    'Auth/ProfileRegistration': { accessToken?: string; birthday?: string; gender?: SelectorItem[] };
    'Auth/PasswordRegistration': undefined;
    'Auth/TermAccept': { accessToken?: string } | undefined;
    'Auth/Organization': undefined;
    'Auth/QrCodeScan': undefined;
    'Auth/ForgetPassword': undefined;
    'Auth/ValidateSSOProviderDomain': undefined;
    'Auth/OtpSelectSending': undefined;
    'Profile/AccountLink': undefined;
    'Profile/LinkGovernment': undefined;
  }
}
