import { View } from 'react-native';

/** The heading of a page that shows none: a browser's screen reader is led to it, and its tab bears it. */
export const SpokenTitle = ({ children }: { children: string }) => (
  <View role="heading" aria-label={children} />
);
