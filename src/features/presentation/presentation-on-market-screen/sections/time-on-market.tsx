import { useState } from 'react';
import { TimeOnMarketCard } from '@/ui/ui-molecules/time-on-market-card/time-on-market-card';
import { PageSection } from '../page-section';
import { timeOnMarketByRealtor, timeOnMarketSummary } from '../time-on-market';
import type { SectionProps } from './section';
import { TimeOnMarketModal } from './time-on-market-modal';

export function TimeOnMarket({ home }: SectionProps) {
  const [isModalVisible, setIsModalVisible] = useState(false);
  const summary = timeOnMarketSummary(home);
  return (
    <PageSection>
      <TimeOnMarketCard value={summary} onSeeDetails={TimeOnMarketModal && (() => setIsModalVisible(true))} />
      {TimeOnMarketModal && (
        <TimeOnMarketModal
          byRealtors={timeOnMarketByRealtor(home)}
          total={summary.total}
          isVisible={isModalVisible}
          onClose={() => setIsModalVisible(false)}
        />
      )}
    </PageSection>
  );
}
