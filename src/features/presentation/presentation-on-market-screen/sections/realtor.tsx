import { RealtorPresentation } from '@/ui/ui-molecules/realtor-presentation/realtor-presentation';
import { PageSection } from '../../home-page/page-section';
import type { SectionProps } from './section-props';

export function Realtor({ home: { realtor } }: SectionProps) {
  if (!realtor) return null;
  return (
    <PageSection>
      <RealtorPresentation realtor={realtor} scope="on_market" />
    </PageSection>
  );
}
