import type { ReactNode } from 'react';
import { IllustratedIntroduction } from '../illustrated-introduction/illustrated-introduction';

export function ResultsListEmpty({ children }: { children?: ReactNode }) {
  return (
    <IllustratedIntroduction
      illustration="ResultsListEmpty"
      width={176}
      height={142}
      title="Vi fandt desværre ingen boliger"
      text="Der er ingen boliger i søgningen. Prøv at justere kriterierne"
    >
      {children}
    </IllustratedIntroduction>
  );
}

export default ResultsListEmpty;
