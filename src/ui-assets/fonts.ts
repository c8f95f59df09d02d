import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { loadAsync } from 'expo-font';
import type { FontFamily } from './font-family';

const FILES = {
  'DedoSans-Regular': Inter_400Regular,
  'DedoSans-SemiBold': Inter_600SemiBold,
  'DedoSans-Bold': Inter_700Bold,
} satisfies Record<FontFamily, number>;

/** Gives texts the app's typeface. */
export function loadFonts(): Promise<unknown> {
  return loadAsync(FILES);
}

/** Phones don't draw a text anew when its typeface comes after it. */
export const TEXTS_FOLLOW_TYPEFACE: boolean = false;
