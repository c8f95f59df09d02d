import { PresentationPromotions } from '../../mobile-promotions/presentation-promotions';
import { useHomeAddress } from '../use-home-address';
import type { SectionProps } from './section';

export function SponsoredContent({ home }: Pick<SectionProps, 'home'>) {
  const address = useHomeAddress(home);
  return address && <PresentationPromotions address={address} />;
}
