import { AddressSoldNearby } from '../../address-sections/sold-nearby';
import { useHomeAddress } from '../../home-page/use-home-address';
import type { SectionProps } from './section-props';

export function SoldNearby({ home }: SectionProps) {
  const address = useHomeAddress(home);
  return address && <AddressSoldNearby address={address} />;
}
