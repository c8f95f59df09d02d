import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useCalculateMortgage } from '@/services/calculate-mortgage/use-calculate-mortgage';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useObservable } from '@/state/use-observable';
import { useKeepRoom } from '@/ui/ui-organisms/in-view-port/near-view-port';
import { SimilarCases } from '@/ui/ui-organisms/similar-cases/similar-cases';
import { PageSection } from '../../home-page/page-section';
import { similarCasesQuery } from '../../similar-cases/similar-cases-query';
import { similarCasesService } from '../../similar-cases/similar-cases-service';
import type { SectionProps } from './section';

/** Other homes for sale that are much like it. */
export function SimilarHomes({ home }: SectionProps) {
  const { caseID } = home;
  const navigation = useNavigation();
  const [similar] = useObservable(similarCasesQuery.selectByCaseID(caseID));
  const [savedIDs] = useObservable(mobileFavoritesQuery.addressIDs$);
  const { handleOpenCalcMortgage } = useCalculateMortgage({ trackingVariation: 'similar cases' });
  useKeepRoom(!similar, similar?.length === 0);

  const fetchSimilar = useEffectEvent(() => similarCasesService.fetchSimilarCases(home));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each home, however often its record comes
  useEffect(fetchSimilar, [caseID]);

  if (!similar?.length) return null;
  return (
    <PageSection>
      <SimilarCases
        cases={similar.map((other) => ({
          ...other,
          favorite: mobileFavoritesService.isCaseFavorite(savedIDs, other),
        }))}
        scope="on_market"
        onFavorite={(other) => mobileFavoritesService.toggleCase(other)}
        onOpenCase={(similarID) =>
          navigation.dispatch(StackActions.push('PresentationOnMarketAddress', { caseID: similarID }))
        }
        onCalcMortgage={handleOpenCalcMortgage}
      />
    </PageSection>
  );
}
