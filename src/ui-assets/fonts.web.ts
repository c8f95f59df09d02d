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

// Otherwise the browser asks for them only once the first screen has been laid out.
for (const file of Object.values(FONTS)) {
  const hint = { rel: 'preload', as: 'font', crossOrigin: 'anonymous', href: String(file) };
  document.head.append(Object.assign(document.createElement('link'), hint));
}
