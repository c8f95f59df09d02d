import type { SectionProps } from './section';

/** What the home has cost before. */
export function PriceHistory(_: SectionProps) {
  return null;
}
