import { useState } from 'react';
import { CaseDetails } from '../case-details/case-details';
import { PageSection } from '../page-section';
import { CaseDetailModal } from './case-detail-modal';
import type { SectionProps } from './section';

export function Details({ home, onCalculateMortgage }: SectionProps) {
  const [isModalVisible, setIsModalVisible] = useState(false);
  return (
    <PageSection continues>
      <CaseDetails
        caseInstance={home}
        onCalculateMorgage={onCalculateMortgage}
        onSeeMoreDetails={CaseDetailModal && (() => setIsModalVisible(true))}
      />
      {CaseDetailModal && (
        <CaseDetailModal
          caseId={home.caseID}
          isVisible={isModalVisible}
          onClose={() => setIsModalVisible(false)}
        />
      )}
    </PageSection>
  );
}
