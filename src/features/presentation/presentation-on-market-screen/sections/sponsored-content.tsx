import type { SectionProps } from './section';

/** Offers of the portal's partners. */
export function SponsoredContent(_: SectionProps) {
  return null;
}
