import type { DeviceTokenRegistration } from '@/api/rails/deviceTokens';
import { deviceLanguage, isAppLanguage } from '@/i18n/language';
import { device } from '@/platform/device';

type Details = Pick<DeviceTokenRegistration, 'token' | 'version' | 'devise_name'>;

/** What the server wants to know of the device that it shall send push messages to. */
export function deviceTokenRegistration(authId: string | number, details: Details): DeviceTokenRegistration {
  const system = device.os === 'ios' ? 'Iphone' : 'Android';
  const language = deviceLanguage();
  return {
    tokenable_id: String(authId),
    tokenable_type: 'User',
    devise_type: system,
    token: details.token,
    devise_language: isAppLanguage(language) ? language : 'ja',
    os_version: system,
    version: details.version,
    devise_name: details.devise_name,
    devise_size: device.type,
  };
}
