import { TravelTimesSection } from '../../address-sections/travel-times';
import { useHomeAddress } from '../use-home-address';
import type { SectionProps } from './section';

export function TravelTimes({ home }: Pick<SectionProps, 'home'>) {
  const address = useHomeAddress(home);
  return address && <TravelTimesSection address={address} />;
}
