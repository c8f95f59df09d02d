import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import type { CasePreview } from '@/api-client/records/case-preview';
import type { UserFavorite } from '@/api-client/records/user';

/** A home as it can be saved: as the backend sends it, or as a page holds it with its chosen case. */
export type SavedAddress = Omit<Address, 'cases' | 'events'> & {
  cases?: readonly Case[];
  case?: Case;
  note?: string;
};

export type FavoriteAddress = {
  /** That of the address. */
  id: string;
  note: string;
  address: SavedAddress;
};

export type FavoriteCasePreview = {
  /** That of the preview. */
  id: string;
  note: string;
  preview: CasePreview;
};

/** One saved home. */
export type Favorite = FavoriteAddress | FavoriteCasePreview;

export function isFavoriteAddress(favorite: Favorite): favorite is FavoriteAddress {
  return 'address' in favorite;
}

export function isFavoriteCasePreview(favorite: Favorite): favorite is FavoriteCasePreview {
  return 'preview' in favorite;
}

export function toFavoriteAddress(address: SavedAddress, note = ''): FavoriteAddress {
  return { id: address.addressID, note, address };
}

export function toFavoriteCasePreview(preview: CasePreview, note = ''): FavoriteCasePreview {
  return { id: preview.previewID, note, preview };
}

export function toFavorite({ address, preview, note }: UserFavorite): Favorite {
  // An item without either is a fault of the backend. It stays in the list, as a home without facts.
  return preview ? toFavoriteCasePreview(preview, note) : toFavoriteAddress(address ?? ({} as Address), note);
}
