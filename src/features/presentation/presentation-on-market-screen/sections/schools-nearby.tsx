import { AddressSchoolsNearby } from '../../address-sections/schools-nearby';
import { useHomeAddress } from '../use-home-address';
import type { SectionProps } from './section';

export function SchoolsNearby({ home }: Pick<SectionProps, 'home'>) {
  const address = useHomeAddress(home);
  return address && <AddressSchoolsNearby address={address} />;
}
