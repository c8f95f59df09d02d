import { useCalculateMortgage } from '@/services/calculate-mortgage/use-calculate-mortgage';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import type { MapPinDetail } from '@/services/mobile-search/mobile-search-state';
import { useObservable } from '@/state/use-observable';
import { AddressesHorizontalList } from '@/ui/ui-organisms/addresses-horizontal-list/addresses-horizontal-list';
import { CasesHorizontalList } from '@/ui/ui-organisms/cases-horizontal-list/cases-horizontal-list';
import { isAddress, isCase } from './pin-kinds';
import { usePin } from './use-pin';

/** Several homes at one place. */
export function PinsList({ pins }: { pins: readonly MapPinDetail[] }) {
  const { scope, cardWidthFactor, handleOpen } = usePin();
  const { handleOpenCalcMortgage } = useCalculateMortgage();
  const [savedIDs] = useObservable(mobileFavoritesQuery.addressIDs$);
  if (scope === 'sold') {
    return (
      <AddressesHorizontalList
        addresses={pins.filter(isAddress)}
        addressCardWidthFactor={cardWidthFactor}
        onAddressPress={({ addressID }) => handleOpen(addressID)}
      />
    );
  }
  if (scope !== 'on_market' && scope !== 'rent') return null;
  return (
    <CasesHorizontalList
      caseEntities={pins.filter(isCase)}
      caseCardWidthFactor={cardWidthFactor}
      scope={scope}
      isCaseFavorite={(home) => mobileFavoritesService.isCaseFavorite(savedIDs, home)}
      onCasePress={({ caseID }) => handleOpen(caseID)}
      onToggleFavorite={(home) => mobileFavoritesService.toggleCase(home)}
      onCalcMortgage={handleOpenCalcMortgage}
    />
  );
}
