import { inJapan } from '@/app/helpers/japanTime';

/** Day and time of a test, the same in every language and wherever the phone is */
export const dateTimeOf = (start: string) => inJapan(start).format('MM月DD日 HH:mm');
