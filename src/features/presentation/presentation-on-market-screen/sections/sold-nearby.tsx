import type { SectionProps } from './section';

/** What homes around it were sold for. */
export function SoldNearby(_: SectionProps) {
  return null;
}
