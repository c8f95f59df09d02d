import { TravelTimesSection } from '../address-sections/travel-times';
import { useHomeAddress } from '../home-page/use-home-address';
import type { CaseSectionProps } from './case-section-props';

export function TravelTimes({ home }: Pick<CaseSectionProps, 'home'>) {
  const address = useHomeAddress(home);
  return address && <TravelTimesSection address={address} />;
}
