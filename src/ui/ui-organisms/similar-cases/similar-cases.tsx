import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { MobileSearchScope } from '@/domain/search/search-filters';
import { CaseListCard } from '@/ui/ui-molecules/case-list-card/case-list-card';
import { SimilarRow } from './similar-row';

type SimilarCasesProps = {
  cases: readonly (CaseModel & { favorite: boolean })[];
  scope: MobileSearchScope;
  onFavorite: (home: CaseModel) => void;
  onOpenCase: (caseID: string) => void;
  onCalcMortgage: (home: CaseModel) => void;
};

export function SimilarCases({ cases, scope, onFavorite, onOpenCase, onCalcMortgage }: SimilarCasesProps) {
  return (
    <SimilarRow
      homes={cases}
      renderCard={(home, size) => (
        <CaseListCard
          {...size}
          caseEntity={home}
          scope={scope}
          isFavorite={home.favorite}
          onPress={onOpenCase}
          onToggleFavorite={() => onFavorite(home)}
          onCalcMortgage={() => onCalcMortgage(home)}
        />
      )}
    />
  );
}

export default SimilarCases;
