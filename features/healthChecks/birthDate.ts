import dayjs from 'dayjs';
import { IMLocalized } from '@/i18n/IMLocalized';

/** A birthday as the passport writes it; nothing for a member without one. */
export function birthDate(date?: string): string {
  if (!date) return '';
  return IMLocalized('language_code') === 'ja'
    ? dayjs(date).format('YYYY年M月D日')
    : dayjs(date).locale('en').format('MMM D, YYYY');
}
