/*
 * Puts a `CaseListCard` for each home into a `CardRow`, which sets the size and the scrolling.
 * Favourites are looked up through `isCaseFavorite` as a card is drawn, and nothing is remembered
 * here.
 */
import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { MobileSearchScope } from '@/domain/search/search-filters';
import { CaseListCard } from '@/ui/ui-molecules/case-list-card/case-list-card';
import { CardRow } from '../card-row/card-row';

type CasesHorizontalListProps = {
  caseEntities: readonly CaseModel[];
  /** The share of the window that a card takes. */
  caseCardWidthFactor?: number;
  /** Before the first card and after the last one. */
  sideRoom?: number;
  scope?: MobileSearchScope;
  isCaseFavorite: (home: CaseModel) => boolean;
  /**
   * Gets the whole home, unlike `onPressCard` of `CasesCarousel`, which gets the id.
   */
  onCasePress: (home: CaseModel) => void;
  onToggleFavorite: (home: CaseModel) => void;
  onCalcMortgage?: (home: CaseModel) => void;
};

/**
 * Must differ between the homes of one row, as the list tells its cards apart by it.
 */
const caseKey = ({ caseID }: CaseModel) => caseID;

/** Homes for sale or for rent, side by side. */
export function CasesHorizontalList({
  caseEntities,
  caseCardWidthFactor,
  sideRoom,
  scope,
  isCaseFavorite,
  onCasePress,
  onToggleFavorite,
  onCalcMortgage,
}: CasesHorizontalListProps) {
  // Width factor and side room may be undefined, and then the defaults of `CardRow` apply.
  return (
    <CardRow
      homes={caseEntities}
      keyOf={caseKey}
      widthFactor={caseCardWidthFactor}
      sideRoom={sideRoom}
      renderCard={(home, size) => (
        <CaseListCard
          {...size}
          caseEntity={home}
          scope={scope}
          isFavorite={isCaseFavorite(home)}
          onPress={() => onCasePress(home)}
          onToggleFavorite={() => onToggleFavorite(home)}
          onCalcMortgage={onCalcMortgage && (() => onCalcMortgage(home))}
        />
      )}
    />
  );
}

export default CasesHorizontalList;
