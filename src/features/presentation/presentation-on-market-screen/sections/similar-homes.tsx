import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { useStored } from '@/state/use-stored';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import { type Home, pageOf } from '@/ui/connected/home-card/open-home';
import { useKeepRoom } from '@/ui/ui-organisms/in-view-port/near-view-port';
import { SimilarRow } from '@/ui/ui-organisms/similar-cases/similar-row';
import { PageSection } from '../../home-page/page-section';
import { similarCasesQuery } from '../../similar-cases/similar-cases-query';
import { similarCasesService } from '../../similar-cases/similar-cases-service';
import type { SectionProps } from './section-props';

/** Other homes for sale that are much like it. */
export function SimilarHomes({ home }: SectionProps) {
  const { caseID } = home;
  const similar = useStored(similarCasesQuery.selectByCaseID(caseID));
  useKeepRoom(!similar, similar?.length === 0);

  const fetchSimilar = useEffectEvent(() => similarCasesService.fetchSimilarCases(home));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each home, however often its record comes
  useEffect(fetchSimilar, [caseID]);

  if (!similar?.length) return null;
  return (
    <PageSection>
      <SimilarRow
        homes={similar}
        renderCard={(other, size) => (
          <HomeCard {...size} home={other} loanPlace="similar cases" onPress={openAbove} />
        )}
      />
    </PageSection>
  );
}

/** Back leads to this home again. */
function openAbove(home: Home) {
  const [name, params] = pageOf(home);
  navigationRef.dispatch(StackActions.push(name, params));
}
