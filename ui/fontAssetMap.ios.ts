import type { primaryTheme } from './theme';

type FontFamily = (typeof primaryTheme.fontWeight)[keyof typeof primaryTheme.fontWeight];

/** The font file of each family that the theme names; registered at start-up. */
export const fontAssetMap: Record<FontFamily, number> = {
  'Ronoto-Black': require('@/src/assets/fonts/Ronoto-Black.ttf'),
  'Ronoto-Bold': require('@/src/assets/fonts/Ronoto-Bold.ttf'),
  'Vododo-Veridez': require('@/src/assets/fonts/Vododo-Veridez.ttf'),
  'Ronoto-Medium': require('@/src/assets/fonts/Ronoto-Medium.ttf'),
};
