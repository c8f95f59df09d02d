import { AddressSchoolsNearby } from '../address-sections/schools-nearby';
import { useHomeAddress } from '../home-page/use-home-address';
import type { CaseSectionProps } from './case-section-props';

export function SchoolsNearby({ home }: Pick<CaseSectionProps, 'home'>) {
  const address = useHomeAddress(home);
  return address && <AddressSchoolsNearby address={address} />;
}
