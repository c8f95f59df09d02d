import { useState } from 'react';
import { DetailModal } from '@/ui/ui-organisms/detail-modal/detail-modal';
import { PageSection } from '../../home-page/page-section';
import { useHomeAddress } from '../../home-page/use-home-address';
import { caseDetailRows } from '../case-details/case-detail-rows';
import { CaseDetails } from '../case-details/case-details';
import type { SectionProps } from './section-props';

export function Details({ home, onCalculateMortgage }: SectionProps) {
  const [isModalVisible, setIsModalVisible] = useState(false);
  const address = useHomeAddress(home);
  return (
    <PageSection continues>
      <CaseDetails
        caseInstance={home}
        onCalculateMorgage={onCalculateMortgage}
        onSeeMoreDetails={() => setIsModalVisible(true)}
      />
      <DetailModal
        details={caseDetailRows(home, address)}
        isVisible={isModalVisible}
        onClose={() => setIsModalVisible(false)}
      />
    </PageSection>
  );
}
