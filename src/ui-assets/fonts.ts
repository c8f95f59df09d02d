import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import type { FontFamily } from './font-family';

/** The font files behind the app's typeface, for `useFonts`. */
export const FONTS = {
  'DedoSans-Regular': Inter_400Regular,
  'DedoSans-SemiBold': Inter_600SemiBold,
  'DedoSans-Bold': Inter_700Bold,
} satisfies Record<FontFamily, number>;

/** Phones don't draw a text anew when its typeface comes after it. */
export const TEXTS_FOLLOW_TYPEFACE: boolean = false;
