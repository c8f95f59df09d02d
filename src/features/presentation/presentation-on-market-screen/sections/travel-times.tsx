import type { SectionProps } from './section';

/** How long it takes from the home to the places that matter to the user. */
export function TravelTimes(_: SectionProps) {
  return null;
}
