import { favoritesStore } from './favorites-store';

export class FavoritesQuery {
  /** The page of saved homes that was loaded last. */
  readonly favorites$ = favoritesStore.entities$;
  readonly compare$ = favoritesStore.select(({ compare }) => compare);
  readonly totalHits$ = favoritesStore.select(({ totalHits }) => totalHits);
  readonly folders$ = favoritesStore.select(({ folders }) => folders);
  readonly isLoading$ = favoritesStore.select(({ isLoading }) => isLoading);
  readonly hasLoadFailed$ = favoritesStore.select(({ hasLoadFailed }) => hasLoadFailed);
  readonly addressIDs$ = favoritesStore.select(({ addressIDs }) => addressIDs);
  readonly previewIDs$ = favoritesStore.select(({ previewIDs }) => previewIDs);

  /** Whether the home is on the loaded page. */
  hasEntity(id: string): boolean {
    return favoritesStore.hasEntity(id);
  }

  hasAddress(addressID: string): boolean {
    return favoritesStore.value.addressIDs.includes(addressID);
  }

  hasPreview(previewID: string): boolean {
    return favoritesStore.value.previewIDs.includes(previewID);
  }
}

export const favoritesQuery = new FavoritesQuery();
