import { CaseDescription } from '@/ui/ui-atoms/case-description/case-description';
import { PageSection } from '../../home-page/page-section';
import type { SectionProps } from './section';

export function Description({ home, onExitToRealtor }: Omit<SectionProps, 'onCalculateMortgage'>) {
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
