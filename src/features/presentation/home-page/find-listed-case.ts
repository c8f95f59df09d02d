import type { Case } from '@/api-client/records/case';
import { type CaseModel, createCase } from '@/domain/domain-cases/create-case';
import { onMarketFavorites } from '@/services/mobile-favorites/group-favorites';
import { mobileFavoritesStore } from '@/services/mobile-favorites/mobile-favorites-store';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';

/** Lists hold the first pictures, the price, the address and the facts of each home. */
export function findListedCase(caseID: string): CaseModel | undefined {
  const { listResults, listHighlighted, selectedMapPins } = mobileSearchStore.value;
  const listed: readonly (Case | object)[] = [
    ...(listResults.on_market ?? []),
    ...(listResults.rent ?? []),
    ...listHighlighted.on_market,
    ...selectedMapPins,
    ...onMarketFavorites([...mobileFavoritesStore.value.entities.values()]),
  ];
  const found = listed.find((home): home is Case => 'caseID' in home && home.caseID === caseID);
  return found && createCase(found);
}
