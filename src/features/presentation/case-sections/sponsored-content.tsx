import { useHomeAddress } from '../home-page/use-home-address';
import { PresentationPromotions } from '../mobile-promotions/presentation-promotions';
import type { CaseSectionProps } from './case-section-props';

export function SponsoredContent({ home }: Pick<CaseSectionProps, 'home'>) {
  const address = useHomeAddress(home);
  return address && <PresentationPromotions address={address} />;
}
