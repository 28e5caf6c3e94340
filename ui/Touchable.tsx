import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';

/** Without it, the Tab key passes over a button that has opened a browser's dialog. */
const reachable = { tabIndex: 0 };

/** What can be touched: a button, unless it says otherwise. */
export const Touchable = (props: ComponentProps<typeof TouchableOpacity>) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.8}
    {...(!props.disabled && props.focusable !== false && reachable)}
    {...props}
  />
);
