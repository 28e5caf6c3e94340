import type { SelectorItem } from '@/app/selectorItem';

/** How a one-time code is asked for: for a sign-up, or for a new password by SMS or by e-mail. */
export type CodePurpose = 'mobileLoginScreen' | 'fromPassword' | 'fromPasswordByMail';

declare module '@/app/routes' {
  interface Routes {
    Starting: undefined;
    /** "LogIn" asks for the number of an account, anything else for that of a new one. */
    LogIn: { screenName: 'LogIn' | 'Registration' };
    PasswordInput: undefined;
    OrganizationLogIn: undefined;
    OrganizationPasswordInput: undefined;
    OrganizationIdLogIn: undefined;
    OrganizationConfirm: undefined;
    OnBoarding: undefined;
    MobileNumberRegistration: undefined;
    OtpRegistration: { isRedirectForm: CodePurpose; email?: string };
    UserTypeSelect: undefined;
    CityOSEmail: undefined;
    /** `accessToken` is the identity provider's, when someone signs up with a business address. */
    NameRegistration: { accessToken?: string } | undefined;
    ProfileRegistration: { accessToken?: string; birthday?: string; gender?: SelectorItem[] };
    PasswordRegistration: undefined;
    TermAccept: { accessToken?: string } | undefined;
    Organization: undefined;
    QrCodeScan: undefined;
    ForgetPassword: undefined;
    ValidateSSOProviderDomain: undefined;
    OtpSelectSending: undefined;
    AccountLink: undefined;
    LinkGovernment: undefined;
  }
}
