import type { StackNavigationOptions } from '@react-navigation/stack';

/** For stacks whose screens draw their own headers. */
export const ownHeaders: StackNavigationOptions = {
  headerShown: false,
  // In the browser a card grows with its content unless told otherwise, and the whole page scrolls, header and all.
  cardStyle: { flex: 1 },
};

/** Leaves the opener in sight around a card. */
export const overScreen: StackNavigationOptions = { presentation: 'transparentModal', animation: 'fade' };
