import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { createCase } from '@/domain/domain-cases/create-case';
import { isForRent } from '@/domain/domain-cases/is-for-rent';
import { type CaseVariant, presentationService } from '@/foundation/presentation-variant';
import { useCalculateMortgage } from '@/services/calculate-mortgage/use-calculate-mortgage';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { AddressListCard } from '@/ui/ui-molecules/address-list-card/address-list-card';
import { CaseListCard } from '@/ui/ui-molecules/case-list-card/case-list-card';
import { CasePreviewListCard } from '@/ui/ui-molecules/case-preview-list-card/case-preview-list-card';
import { type Home, openHome } from './open-home';
import { useIsSaved } from './use-is-saved';

type HomeCardProps = {
  home: Home;
  /** Highlighted homes tell more of themselves, and what people do with them is counted apart. */
  variant?: CaseVariant;
  canBeSaved?: boolean;
  offersLoan?: boolean;
  /** What analytics call the place that the loan is calculated from, unless it is a list. */
  loanPlace?: 'map' | 'similar cases';
  imageHeight?: number;
  width?: number;
  /** The same one on every render, as is the function below. */
  style?: StyleProp<ViewStyle>;
  /** Takes the place of opening the home's page. */
  onPress?: (home: Home) => void;
};

/** Any home, wherever the app lists it. It knows its page, its heart, and whether there is a loan to calculate. */
export function HomeCard(props: HomeCardProps) {
  return <Card {...props} isSaved={useIsSaved(props.home)} />;
}

/** Stays as it is while other hearts change. */
const Card = memo(function Card({
  home,
  isSaved,
  canBeSaved = true,
  variant,
  offersLoan = true,
  loanPlace,
  onPress = openHome,
  ...look
}: HomeCardProps & { isSaved: boolean }) {
  const { handleOpenCalcMortgage } = useCalculateMortgage({ trackingVariation: loanPlace });
  const isHighlighted = variant === 'highlighted';
  // Homes for sale and for rent are saved by their address.
  const hasHeart = canBeSaved && !('caseID' in home && !home.address);
  const card = {
    ...look,
    isFavorite: isSaved,
    onToggleFavorite: hasHeart ? () => toggleHeart(home, isHighlighted) : undefined,
    onPress: () => {
      // Also when it has none: the page of a highlighted home leads on to homes that are not.
      presentationService.setCaseVariant(variant);
      onPress(home);
    },
  };
  if ('previewID' in home) return <CasePreviewListCard {...card} casePreview={home} />;
  if (!('caseID' in home)) return <AddressListCard {...card} address={home} />;
  const caseEntity = createCase(home);
  return (
    <CaseListCard
      {...card}
      caseEntity={caseEntity}
      scope={isForRent(home) ? 'rent' : 'on_market'}
      withDescription={isHighlighted}
      imageVariant={isHighlighted ? 'multiple' : 'default'}
      onCalcMortgage={offersLoan ? () => handleOpenCalcMortgage(caseEntity) : undefined}
    />
  );
});

function toggleHeart(home: Home, isHighlighted: boolean) {
  if ('previewID' in home) mobileFavoritesService.toggleCasePreview(home);
  else if ('caseID' in home) mobileFavoritesService.toggleCase(home, isHighlighted);
  else mobileFavoritesService.toggleAddress(home);
}
