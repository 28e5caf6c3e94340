import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';

/** What can be touched: a button, unless it says otherwise. */
export const Touchable = (props: ComponentProps<typeof TouchableOpacity>) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} {...props} />
);
