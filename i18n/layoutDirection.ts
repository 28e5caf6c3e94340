import { I18nManager } from 'react-native';

export function setLayoutDirection(isRTL: boolean) {
  I18nManager.forceRTL(isRTL);
}
