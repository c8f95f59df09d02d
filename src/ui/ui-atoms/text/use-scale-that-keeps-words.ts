import { useDimensions } from '@/platform/device/use-dimensions';
import { SPACING } from '@/ui-assets/spacing';
import { scaleThatKeepsWords } from './scale-that-keeps-words';

/** For a text that has the width of the page, but for what stands beside it. */
export function useScaleThatKeepsWords(text: string, fontSize: number, takenWidth = 0) {
  const { width } = useDimensions('window');
  return scaleThatKeepsWords(text, fontSize, width - 2 * SPACING.lg - takenWidth);
}
