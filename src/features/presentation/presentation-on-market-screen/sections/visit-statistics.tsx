import type { SectionProps } from './section';

/** How many people have looked at the home, and how many have saved it. */
export function VisitStatistics(_: SectionProps) {
  return null;
}
