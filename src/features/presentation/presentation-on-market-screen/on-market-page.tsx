import { formatAddressMultiLine } from '@/domain/shared-formatters/format-address';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { HomePage } from '../home-page/home-page';
import { PageSections } from '../home-page/page-sections';
import { RealtorBar } from '../home-page/realtor-bar';
import type { SectionProps } from './sections/section-props';
import { SECTIONS } from './sections/sections';

type OnMarketPageProps = SectionProps & {
  isFavorite: boolean;
  onClose: () => void;
  onShare: () => void;
  onToggleFavorite: () => void;
  onSeeSection: (name: string) => void;
};

/** All that is known of a home for sale. */
export function OnMarketPage({
  isFavorite,
  onClose,
  onShare,
  onToggleFavorite,
  onSeeSection,
  ...sectionProps
}: OnMarketPageProps) {
  const { home, onExitToRealtor } = sectionProps;
  const { priceCash, address, realtor } = home;
  return (
    <HomePage
      isFavorite={isFavorite}
      summary={{
        title: formatKroner(priceCash || undefined),
        detail: formatAddressMultiLine(address)[0],
      }}
      footer={<RealtorBar realtor={realtor} onSeeAtRealtor={() => onExitToRealtor('se hos mægler')} />}
      onClose={onClose}
      onShare={onShare}
      onToggleFavorite={onToggleFavorite}
    >
      <PageSections sections={SECTIONS} sectionProps={sectionProps} onSeeSection={onSeeSection} />
    </HomePage>
  );
}
