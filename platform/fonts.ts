import { loadAsync } from 'expo-font';

/** Loads font files, given by the family name under which texts use them. */
export const loadFonts = (fonts: Record<string, number>): Promise<void> => loadAsync(fonts);
