import bold from '../../assets/fonts/inter-bold.woff2';
import regular from '../../assets/fonts/inter-regular.woff2';
import semiBold from '../../assets/fonts/inter-semibold.woff2';
import type { FontFamily } from './font-family';

/** For browsers, which load them anew: only the letters of western languages, in an eighth of the size. */
export const FONTS = {
  'DedoSans-Regular': regular,
  'DedoSans-SemiBold': semiBold,
  'DedoSans-Bold': bold,
} satisfies Record<FontFamily, number>;

/** Browsers draw a text anew when its typeface comes after it. */
export const TEXTS_FOLLOW_TYPEFACE: boolean = true;
