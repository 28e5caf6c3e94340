import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';

/** React Native's activity indicator, with a name for screen readers. */
export function Spinner(props: ActivityIndicatorProps) {
  return <ActivityIndicator accessibilityLabel={IMLocalized('txt_loading')} {...props} />;
}
