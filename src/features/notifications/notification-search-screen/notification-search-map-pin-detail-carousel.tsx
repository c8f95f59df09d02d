import type { Case } from '@/api-client/records/case';
import { createCase } from '@/domain/domain-cases/create-case';
import { useCalculateMortgage } from '@/features/presentation/calculate-mortgage/use-calculate-mortgage';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { useObservable } from '@/state/use-observable';
import { CaseListCard } from '@/ui/ui-molecules/case-list-card/case-list-card';
import { CasesHorizontalList } from '@/ui/ui-organisms/cases-horizontal-list/cases-horizontal-list';
import { SPACING } from '@/ui-assets/spacing';
import { openSavedCase } from '../../saved/favorites-screen/open-saved-home';
import { mobileFavoritesQuery } from '../../saved/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '../../saved/mobile-favorites/mobile-favorites-service';
import { PinsPanel } from '../../search/results/results-map/pin-details/pins-panel';
import { usePinImageHeight } from '../../search/results/results-map/pin-details/use-pin-image-height';
import { notificationsQuery } from '../mobile-notifications/notifications-query';
import { notificationsService } from '../mobile-notifications/notifications-service';
import { scopeOf } from './scope-of';
import { withoutRepeated } from './search-pins';

const NO_HOMES: readonly Case[] = [];
const FLOATING_WIDTH = 375;
const SHARE_OF_TABLET = 0.25;

/** The homes of the pin that was pressed. */
export function NotificationSearchMapPinDetailCarousel() {
  const [selected] = useObservable(notificationsQuery.search.selectedPins$, NO_HOMES);
  const [savedIDs] = useObservable(mobileFavoritesQuery.addressIDs$);
  const imageHeight = usePinImageHeight();
  const { handleOpenCalcMortgage } = useCalculateMortgage({ trackingVariation: 'map' });
  const [home, ...others] = withoutRepeated(selected).map((listing) => createCase(listing));
  if (!home) return null;
  const scope = scopeOf(home);
  return (
    <PinsPanel
      key={home.caseID}
      floatingWidth={isTablet ? FLOATING_WIDTH : undefined}
      onClose={clearSelection}
    >
      {others.length > 0 ? (
        <CasesHorizontalList
          caseEntities={[home, ...others]}
          caseCardWidthFactor={isTablet ? SHARE_OF_TABLET : undefined}
          scope={scope}
          isCaseFavorite={(listing) => mobileFavoritesService.isCaseFavorite(savedIDs, listing)}
          onCasePress={openSavedCase}
          onToggleFavorite={(listing) => mobileFavoritesService.toggleCase(listing)}
        />
      ) : (
        <CaseListCard
          caseEntity={home}
          scope={scope}
          imageHeight={imageHeight}
          style={{ paddingHorizontal: SPACING.lg }}
          isFavorite={mobileFavoritesService.isCaseFavorite(savedIDs, home)}
          onPress={() => openSavedCase(home)}
          onToggleFavorite={() => mobileFavoritesService.toggleCase(home)}
          onCalcMortgage={scope === 'on_market' ? () => handleOpenCalcMortgage(home) : undefined}
        />
      )}
    </PinsPanel>
  );
}

function clearSelection() {
  notificationsService.updateSelectedMapPinIds([]);
}
