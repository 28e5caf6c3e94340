import { IMLocalized } from '@/i18n/IMLocalized';
import type { AuthScreenHeaderProps } from '@/ui/AuthScreenHeader';

/** What both screens say that take the number of a new account. */
export const registrationNumberHead = (): AuthScreenHeaderProps => ({
  image: require('@/src/assets/images/auth/registration-mobile-number.png'),
  comment: IMLocalized('txt_mobileComment'),
  title: IMLocalized('txt_phoneNoRegistration'),
  description: IMLocalized('txt_smsText'),
});
