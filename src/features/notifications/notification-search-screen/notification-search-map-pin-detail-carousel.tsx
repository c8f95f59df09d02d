import type { Case } from '@/api-client/records/case';
import { createCase } from '@/domain/domain-cases/create-case';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { openSavedCase } from '@/foundation/open-saved-home';
import { useCalculateMortgage } from '@/services/calculate-mortgage/use-calculate-mortgage';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useObservable } from '@/state/use-observable';
import { CaseListCard } from '@/ui/ui-molecules/case-list-card/case-list-card';
import { CasesHorizontalList } from '@/ui/ui-organisms/cases-horizontal-list/cases-horizontal-list';
import { PinsPanel } from '@/ui/ui-organisms/pins-panel/pins-panel';
import { usePinImageHeight } from '@/ui/ui-organisms/pins-panel/use-pin-image-height';
import { SPACING } from '@/ui-assets/spacing';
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
