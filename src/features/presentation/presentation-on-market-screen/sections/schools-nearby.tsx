import type { SectionProps } from './section';

/** The schools around the home, and how they do. */
export function SchoolsNearby(_: SectionProps) {
  return null;
}
