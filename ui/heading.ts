import { Platform } from 'react-native';

/** For a view whose text is a heading. A phone needs its name too; a browser reads the content. */
export const heading = (text?: string) => ({
  accessible: !!text,
  accessibilityRole: 'header' as const,
  accessibilityLabel: Platform.OS === 'web' ? undefined : text,
});
