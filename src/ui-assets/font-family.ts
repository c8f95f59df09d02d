import type { TextStyle } from 'react-native';

export type FontFamily = 'DedoSans-Regular' | 'DedoSans-SemiBold' | 'DedoSans-Bold';

/**
 * Each weight of the typeface is a family of its own: phones draw a packaged font in the one weight of its
 * file, whatever `fontWeight` says, and browsers smear a bold out of it.
 */
export function fontFamilyFor(weight: TextStyle['fontWeight']): FontFamily {
  const thickness = weight === 'bold' ? 700 : Number(weight);
  if (thickness >= 700) return 'DedoSans-Bold';
  return thickness >= 500 ? 'DedoSans-SemiBold' : 'DedoSans-Regular';
}
