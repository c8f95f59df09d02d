import type { SectionProps } from './section';

/** What the home costs a month. */
export function Financing(_: SectionProps) {
  return null;
}
