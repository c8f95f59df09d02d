/*
 * Fills `CardPages` with a `CaseListCard` for each home. Label, style and container width pass
 * straight through in `carousel`, while the props about homes are bound to the card being drawn.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { MobileSearchScope } from '@/domain/search/search-filters';
import { CaseListCard } from '@/ui/ui-molecules/case-list-card/case-list-card';
import { CardPages } from '../card-pages/card-pages';

type CasesCarouselProps = {
  cases: readonly CaseModel[];
  label: string;
  style?: StyleProp<ViewStyle>;
  scope?: MobileSearchScope;
  /** That of the window unless given. */
  containerWidth?: number;
  isFavorite: (home: CaseModel) => boolean;
  /**
   * Gets only the id, whereas the other handlers get the whole home.
   */
  onPressCard: (caseID: string) => void;
  onToggleFavorite: (home: CaseModel) => void;
  /** Without it no card offers to calculate. */
  onCalcMortgage?: (home: CaseModel) => void;
};

const caseKey = ({ caseID }: CaseModel) => caseID;

/** Large cards of homes, one at a time. */
export function CasesCarousel({
  cases,
  scope,
  isFavorite,
  onPressCard,
  onToggleFavorite,
  onCalcMortgage,
  ...carousel
}: CasesCarouselProps) {
  // `onPressCard` goes to the card as it is, because the card itself supplies the id. The other
  // two are wrapped to bind the home, and `onCalcMortgage` stays undefined when it is missing, so
  // that the card can tell.
  return (
    <CardPages
      {...carousel}
      homes={cases}
      keyOf={caseKey}
      renderCard={(home, size) => (
        <CaseListCard
          {...size}
          withDescription
          caseEntity={home}
          scope={scope}
          imageVariant="multiple"
          isFavorite={isFavorite(home)}
          onPress={onPressCard}
          onToggleFavorite={() => onToggleFavorite(home)}
          onCalcMortgage={onCalcMortgage && (() => onCalcMortgage(home))}
        />
      )}
    />
  );
}

export default CasesCarousel;
