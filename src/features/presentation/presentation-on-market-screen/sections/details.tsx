import { useState } from 'react';
import { DetailModal } from '@/ui/ui-organisms/detail-modal/detail-modal';
import { PageSection } from '../../home-page/page-section';
import { caseDetailRows } from '../case-details/case-detail-rows';
import { CaseDetails } from '../case-details/case-details';
import { useHomeAddress } from '../use-home-address';
import type { SectionProps } from './section';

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
