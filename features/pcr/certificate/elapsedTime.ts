import { IMLocalized } from '@/i18n/IMLocalized';

/** How long ago a certificate was issued; one from ahead of the device's clock is new. */
export function elapsedTime(issued: string, now = Date.now()): string {
  const seconds = Math.max(0, Math.floor((now - Date.parse(issued)) / 1000));
  const days = Math.floor(seconds / 86_400);
  const parts = [
    days > 0 && days + IMLocalized('txt_negative_certificate_days'),
    Math.floor(seconds / 3600) % 24,
    IMLocalized('txt_negative_certificate_hours'),
    Math.floor(seconds / 60) % 60,
    IMLocalized('txt_negative_certificate_minutes'),
    seconds % 60,
    IMLocalized('txt_negative_certificate_seconds'),
  ];
  return [
    IMLocalized('txt_negative_certificate_from_issuance'),
    parts.filter((part) => part !== false).join(''),
    IMLocalized('txt_negative_certificate_history_pass'),
  ].join(' ');
}
