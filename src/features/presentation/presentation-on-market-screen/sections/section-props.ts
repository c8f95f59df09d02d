import type { CaseSectionProps } from '../../case-sections/case-section-props';

export type SectionProps = CaseSectionProps & { onCalculateMortgage: () => void };
