import { useState } from 'react';
import { TimeOnMarketCard } from '@/ui/ui-molecules/time-on-market-card/time-on-market-card';
import { TimeOnMarketModal } from '@/ui/ui-organisms/time-on-market-modal/time-on-market-modal';
import { PageSection } from '../../home-page/page-section';
import { timeOnMarketByRealtor, timeOnMarketSummary } from '../time-on-market';
import type { SectionProps } from './section-props';

export function TimeOnMarket({ home }: SectionProps) {
  const [isModalVisible, setIsModalVisible] = useState(false);
  const summary = timeOnMarketSummary(home);
  return (
    <PageSection>
      <TimeOnMarketCard value={summary} onSeeDetails={() => setIsModalVisible(true)} />
      <TimeOnMarketModal
        byRealtors={timeOnMarketByRealtor(home)}
        total={summary.total}
        isVisible={isModalVisible}
        onClose={() => setIsModalVisible(false)}
      />
    </PageSection>
  );
}
