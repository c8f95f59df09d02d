import type { ReactNode } from 'react';
import { IllustratedIntroduction } from '../illustrated-introduction/illustrated-introduction';

type ResultsListEmptyProps = { title?: string; text?: string; children?: ReactNode };

export function ResultsListEmpty({
  title = 'Vi fandt desværre ingen boliger',
  text = 'Der er ingen boliger i søgningen. Prøv at justere kriterierne',
  children,
}: ResultsListEmptyProps) {
  return (
    <IllustratedIntroduction
      illustration="ResultsListEmpty"
      width={176}
      height={142}
      title={title}
      text={text}
    >
      {children}
    </IllustratedIntroduction>
  );
}

export default ResultsListEmpty;
