import type { Observable } from 'rxjs';
import type { FavoriteFolder } from '@/api-client/records/user';
import type { Favorite } from './favorite';
import { type FavoritesStore, favoritesStore } from './favorites-store';

export class FavoritesQuery {
  /** The page of saved homes that was loaded last. */
  readonly favorites$: Observable<readonly Favorite[]>;
  readonly compare$: Observable<readonly unknown[]>;
  readonly totalHits$: Observable<number>;
  readonly folders$: Observable<readonly FavoriteFolder[]>;
  readonly isLoading$: Observable<boolean>;
  readonly hasLoadFailed$: Observable<boolean>;
  readonly addressIDs$: Observable<readonly string[]>;
  readonly previewIDs$: Observable<readonly string[]>;

  constructor(private readonly store: FavoritesStore) {
    this.favorites$ = store.entities$;
    this.compare$ = store.select(({ compare }) => compare);
    this.totalHits$ = store.select(({ totalHits }) => totalHits);
    this.folders$ = store.select(({ folders }) => folders);
    this.isLoading$ = store.select(({ isLoading }) => isLoading);
    this.hasLoadFailed$ = store.select(({ hasLoadFailed }) => hasLoadFailed);
    this.addressIDs$ = store.select(({ addressIDs }) => addressIDs);
    this.previewIDs$ = store.select(({ previewIDs }) => previewIDs);
  }

  /** Whether the home is on the loaded page. */
  hasEntity(id: string): boolean {
    return this.store.hasEntity(id);
  }

  hasAddress(addressID: string): boolean {
    return this.store.value.addressIDs.includes(addressID);
  }

  hasPreview(previewID: string): boolean {
    return this.store.value.previewIDs.includes(previewID);
  }
}

export const favoritesQuery = new FavoritesQuery(favoritesStore);
