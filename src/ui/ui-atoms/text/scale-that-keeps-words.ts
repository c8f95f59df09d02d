import { LARGEST_FONT_SCALE } from '@/ui-assets/type';

/** How wide a bold letter is, as a share of the text's size. */
const LETTER_WIDTH = 0.56;

/** How much larger than usual a text may become before its longest word breaks in two, where that can be avoided. */
export function scaleThatKeepsWords(text: string, fontSize: number, width: number) {
  const longest = Math.max(...text.split(/[\s-]/).map((word) => word.length));
  const fitting = width / (longest * fontSize * LETTER_WIDTH);
  return Math.min(Math.max(fitting, 1), LARGEST_FONT_SCALE);
}
