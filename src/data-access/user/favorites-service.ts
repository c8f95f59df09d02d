import { catchError, EMPTY, map, type Observable, of, Subject, takeUntil, tap } from 'rxjs';
import type { CasePreview } from '@/api-client/records/case-preview';
import type { FavoriteFolder, FavoriteItemFolder } from '@/api-client/records/user';
import { createUsersApi } from '@/api-client/setup/factories';
import { askAgain } from '@/data-access/utils/ask-again';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequest, sentRequestBody } from '@/data-access/utils/sent-request';
import type { HttpResponse } from '@/platform/http/http-client';
import { createBackendCopy } from '@/state/backend-copy';
import { addEntities, deleteEntities, reset, setEntities, setProp, setProps } from '@/state/entity-store';
import {
  type Favorite,
  isFavoriteAddress,
  isFavoriteCasePreview,
  type SavedAddress,
  toFavorite,
  toFavoriteAddress,
  toFavoriteCasePreview,
} from './favorite';
import { favoritesQuery } from './favorites-query';
import { defaultFavoritesSorting, type FavoritesSorting } from './favorites-sorting';
import { favoritesStore } from './favorites-store';
import type { HomeWish } from './open-wishes';
import { oncePerSignIn, signedOut$ } from './user-session';

/** What is not given, or null, is left to the backend. */
export type FavoritesParams = { page?: number } & {
  [name in 'onMarket' | 'sold' | 'rent' | 'preview']?: boolean | null;
} & { perPage?: number | null } & { [name in keyof FavoritesSorting]?: FavoritesSorting[name] | null };

type FavoriteIDLists = { addressIDs: string[]; previewIDs: string[] };

/**
 * The homes that the signed-in user has saved. Every operation sends its request at once; the store
 * changes when its stream hears of the success.
 */
export class FavoritesService {
  private readonly usersApi = createUsersApi();
  readonly favoritesQuery = favoritesQuery;

  private readonly copy = createBackendCopy(favoritesStore);
  private readonly retryIDs$ = new Subject<void>();

  constructor() {
    this.doFollowUser();
  }

  fetchAllIDs(): Observable<FavoriteIDLists> {
    return sentRequest(this.usersApi.getUserFavoriteIDs()).pipe(
      map(({ status, data }) => (status === 200 ? data : undefined)),
      map((data) => ({ addressIDs: data?.addressIDs ?? [], previewIDs: data?.previewIDs ?? [] })),
      this.copy.fill((ids) => setProps(ids)),
    );
  }

  /** Asks again for the ids of all saved homes if they did not come when the user signed in. */
  fetchMissingIDs(): void {
    this.retryIDs$.next();
  }

  /** Loads one page into the store. A failure leaves an empty one. */
  fetchFavorites(
    params: FavoritesParams = { page: 1 },
    sorting: FavoritesSorting = defaultFavoritesSorting,
  ): Observable<Favorite[]> {
    favoritesStore.update(setProp('isLoading', true));
    const { page, onMarket, sold, rent, preview, perPage, sortBy, sortAscending } = params;
    return sentRequest(
      this.usersApi.getUserFavoritesV2({
        page,
        onMarket: onMarket ?? undefined,
        sold: sold ?? undefined,
        rent: rent ?? undefined,
        preview: preview ?? undefined,
        perPage: perPage ?? undefined,
        sortBy: sortBy ?? sorting.sortBy,
        sortAscending: sortAscending ?? sorting.sortAscending,
      }),
    ).pipe(
      map(({ data }) => ({
        favorites: (data?.favorites ?? []).map(toFavorite),
        totalHits: data?.totalHits ?? 0,
        // A page tells at least that there are none.
        hasLoadFailed: !data?.favorites && data?.totalHits === undefined,
      })),
      catchError((error) => {
        console.log(`Failed to fetch favorites: ${error}`);
        return of({ favorites: [], totalHits: 0, hasLoadFailed: true });
      }),
      tap(({ favorites, totalHits, hasLoadFailed }) =>
        favoritesStore.update(
          setEntities(favorites),
          setProps({ totalHits, hasLoadFailed, isLoading: false }),
          // The ids of all saved homes may come later than the page, or not at all.
          setProp('addressIDs', adding(...favorites.filter(isFavoriteAddress).map(({ id }) => id))),
          setProp('previewIDs', adding(...favorites.filter(isFavoriteCasePreview).map(({ id }) => id))),
        ),
      ),
      map(({ favorites }) => favorites),
    );
  }

  /** Never ends: gives the saved addresses of the page whenever it changes. */
  fetchFavoriteAddresses(): Observable<SavedAddress[]> {
    return favoritesQuery.favorites$.pipe(
      map((favorites) => favorites.filter(isFavoriteAddress).map(({ address }) => address)),
    );
  }

  fetchFolderFavoriteItems(favoriteFolderID: string): Observable<Favorite[]> {
    return sentRequest(this.usersApi.getUserFavoritesV2({ favoriteFolderID })).pipe(
      map(({ data }) => (data?.favorites ?? []).map(toFavorite)),
      map((favorites) => [
        ...favorites.filter(isFavoriteAddress),
        ...favorites.filter(isFavoriteCasePreview),
      ]),
    );
  }

  toggleFavorite<Saved extends SavedAddress>(address: Saved): Observable<Saved> {
    return this.toggleFavoriteAddress(address);
  }

  /** Whether to save or to remove is decided by what is saved at the moment of the call. */
  toggleFavoriteAddress<Saved extends SavedAddress>(address: Saved): Observable<Saved> {
    const isWanted = !favoritesQuery.hasAddress(address.addressID);
    return this.fulfil({ kind: 'address', id: address.addressID, isWanted }).pipe(
      tap(() => isWanted && this.copy.take(addEntities(toFavoriteAddress(address)))),
      map(() => address),
    );
  }

  toggleFavoriteCasePreview(preview: CasePreview): Observable<CasePreview> {
    const isWanted = !favoritesQuery.hasPreview(preview.previewID);
    return this.fulfil({ kind: 'preview', id: preview.previewID, isWanted }).pipe(
      tap(() => isWanted && this.copy.take(addEntities(toFavoriteCasePreview(preview)))),
      map(() => preview),
    );
  }

  /** Knows no more of a home than its id: one that is saved comes to the page when that is loaded anew. */
  fulfil(wish: HomeWish): Observable<unknown> {
    const { kind, id, isWanted } = wish;
    const ids = kind === 'address' ? 'addressIDs' : 'previewIDs';
    return answeredInTime(this.ask(wish)).pipe(
      tap(() =>
        isWanted
          ? this.copy.take(setProp(ids, adding(id)))
          : this.copy.take(deleteEntities(id), setProp(ids, without(id))),
      ),
    );
  }

  /** Leaves the home as the only one on the page. */
  addFavoriteAddressNote<Saved extends SavedAddress>(
    address: Saved,
    note: string,
  ): Observable<Saved & { note: string }> {
    const { addressID } = address;
    const noted = { ...address, note };
    return sentRequest(
      this.usersApi.updateUserFavoriteAddressData({ addressID, favoriteAddress: { note } }),
    ).pipe(
      tap(() => favoritesStore.update(setEntities([toFavoriteAddress(noted, note)]))),
      map(() => noted),
    );
  }

  /** Leaves the home as the only one on the page. */
  addFavoriteCasePreviewNote(preview: CasePreview, note: string): Observable<CasePreview & { note: string }> {
    const { previewID } = preview;
    const noted = { ...preview, note };
    return sentRequest(
      this.usersApi.updateUserFavoritePreviewData({ previewID, favoritePreview: { note } }),
    ).pipe(
      tap(() => favoritesStore.update(setEntities([toFavoriteCasePreview(noted, note)]))),
      map(() => noted),
    );
  }

  setCompare(compare: readonly unknown[]): void {
    favoritesStore.update(setProp('compare', compare));
  }

  clearCompare(): void {
    this.setCompare([]);
  }

  fetchFolders(): Observable<FavoriteFolder[]> {
    return sentRequest(this.usersApi.getItemsFromAllUserFolders()).pipe(
      map(({ data }) => data ?? []),
      tap((folders) => favoritesStore.update(setProp('folders', folders))),
    );
  }

  createFolder(name: string): Observable<FavoriteFolder> {
    return answerOrNone(
      this.usersApi.userFavoriteFolderCreate({ favoriteFolder: { name } }),
      'Error creating folder',
    );
  }

  addToFolders(favoriteItemFolder: FavoriteItemFolder): Observable<unknown> {
    return answerOrNone(this.usersApi.addItemsToUserFolder({ favoriteItemFolder }), 'Error adding to folder');
  }

  removeFromFolders(favoriteItemFolder: FavoriteItemFolder): Observable<unknown> {
    return answerOrNone(
      this.usersApi.removeItemFromUserFolder({ favoriteItemFolder }),
      'Error removing from folder',
    );
  }

  updateFolder(favoriteFolder: FavoriteFolder): Observable<FavoriteFolder> {
    return answerOrNone(this.usersApi.userFavoriteFolderUpdate({ favoriteFolder }), 'Error updating folder');
  }

  deleteFolder(folderID: string): Observable<string> {
    return answerOrNone(this.usersApi.userFavoriteFolderDelete({ folderID }), 'Error deleting folder').pipe(
      map(() => folderID),
    );
  }

  private ask({ kind, id, isWanted }: HomeWish): Promise<unknown> {
    if (kind === 'address') {
      return isWanted
        ? this.usersApi.userFavoriteAddressPut({ addressID: id })
        : this.usersApi.userFavoriteAddressDelete({ addressID: id });
    }
    return isWanted
      ? this.usersApi.userFavoritePreviewPut({ previewID: id })
      : this.usersApi.userFavoritePreviewDelete({ previewID: id });
  }

  private doFollowUser() {
    oncePerSignIn(() => this.fetchIDsOfUser(), this.retryIDs$).subscribe();
    signedOut$.subscribe(() => favoritesStore.update(reset()));
  }

  private fetchIDsOfUser() {
    return askAgain(() => this.fetchAllIDs()).pipe(
      catchError((error) => {
        console.error(`Failed to fetch favorite IDs: ${error}`);
        return EMPTY;
      }),
    );
  }
}

function adding(...added: string[]) {
  return (ids: readonly string[]) => {
    const missing = added.filter((id) => !ids.includes(id));
    return missing.length > 0 ? [...ids, ...missing] : ids;
  };
}

function without(id: string) {
  return (ids: readonly string[]) => ids.filter((candidate) => candidate !== id);
}

/** An answer that comes after its user has gone would fill a heart of nobody, or of the next user. */
function answeredInTime<Answer>(request: Promise<Answer>): Observable<Answer> {
  return sentRequest(request).pipe(takeUntil(signedOut$));
}

function answerOrNone<Data>(request: Promise<HttpResponse<Data>>, message: string): Observable<Data> {
  return sentRequestBody(request).pipe(logFailure('error', message));
}

export const favoritesService = new FavoritesService();
