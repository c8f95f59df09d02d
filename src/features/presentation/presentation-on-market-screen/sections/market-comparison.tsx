import type { SectionProps } from './section';

/** Sets the home against others in its area. */
export function MarketComparison(_: SectionProps) {
  return null;
}
