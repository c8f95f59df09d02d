import bold from '../../assets/fonts/inter-bold.woff2';
import regular from '../../assets/fonts/inter-regular.woff2';
import semiBold from '../../assets/fonts/inter-semibold.woff2';
import type { FontFamily } from './font-family';

// Browsers load them anew: only the letters of western languages, in an eighth of the size.
const FILES = {
  'DedoSans-Regular': regular,
  'DedoSans-SemiBold': semiBold,
  'DedoSans-Bold': bold,
} satisfies Record<FontFamily, number>;

export function loadFonts(): Promise<unknown> {
  const rules = Object.entries(FILES).map(
    ([name, file]) => `@font-face { font-family: ${name}; src: url(${file}) }`,
  );
  document.head.append(Object.assign(document.createElement('style'), { textContent: rules.join('\n') }));
  // Otherwise the browser asks for them only once the first screen has been laid out.
  return Promise.all(Object.keys(FILES).map((name) => document.fonts.load(`1em ${name}`)));
}

/** Browsers draw a text anew when its typeface comes after it. */
export const TEXTS_FOLLOW_TYPEFACE: boolean = true;
