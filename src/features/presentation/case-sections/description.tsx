import { CaseDescription } from '@/ui/ui-atoms/case-description/case-description';
import { PageSection } from '../home-page/page-section';
import type { CaseSectionProps } from './case-section-props';

export function Description({ home, onExitToRealtor }: CaseSectionProps) {
  return (
    <PageSection>
      <CaseDescription
        title={home.descriptionTitle}
        body={home.descriptionBody}
        onReadMore={() => onExitToRealtor('læs mere')}
      />
    </PageSection>
  );
}
