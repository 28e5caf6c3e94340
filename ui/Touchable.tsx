import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';

/** A browser's dialog gives the focus back to the button that opened it, and takes one without this from the Tab key. */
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
