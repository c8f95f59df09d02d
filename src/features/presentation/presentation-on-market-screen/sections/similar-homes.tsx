import type { SectionProps } from './section';

/** Other homes for sale that are much like it. */
export function SimilarHomes(_: SectionProps) {
  return null;
}
