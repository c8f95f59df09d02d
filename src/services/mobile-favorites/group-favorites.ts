import type { CasePreview } from '@/api-client/records/case-preview';
import {
  type Favorite,
  isFavoriteAddress,
  isFavoriteCasePreview,
  type SavedAddress,
} from '@/data-access/user/favorite';
import { toGroupedCases, toOffMarketAddresses } from '@/data-access/user/saved-home-lists';

type GroupedFavorites = { addresses: SavedAddress[]; previews: CasePreview[] };

/** Takes a list, or a record by id. */
export function groupFavorites(
  entities: readonly Favorite[] | Readonly<Record<string, Favorite>>,
): GroupedFavorites {
  const favorites: Favorite[] = Object.values(entities);
  return {
    addresses: favorites.filter(isFavoriteAddress).flatMap(({ address }) => address ?? []),
    previews: favorites.filter(isFavoriteCasePreview).flatMap(({ preview }) => preview ?? []),
  };
}

/** What is for sale or for rent. */
export function onMarketFavorites(favorites: readonly Favorite[]) {
  return toGroupedCases(groupFavorites(favorites).addresses).open;
}

export function offMarketFavorites(favorites: readonly Favorite[]) {
  return toOffMarketAddresses(groupFavorites(favorites).addresses);
}
