/*
 * Saves homes for a user and lists them sorted, filtered and by page. An entry holds just an id,
 * its kind, a time and a note; the home behind it is looked up in the world for each listing.
 * Homes are saved by the id of an address or of a preview, and both kinds share one list and the
 * same helpers. Folders refer to entries by id, so removing a home has to clear it from them too.
 */
import type { FastifyInstance } from 'fastify';
import { FavoritesSortBy } from '@/api-client/enums';
import type { Address } from '@/api-client/records/address';
import type { UserFavorite } from '@/api-client/records/user';
import { HttpError } from '../http-error';
import type { IdentityService } from '../identity/identity-service';
import { addressSummary } from '../records/address-record';
import { caseSummary } from '../records/case-record';
import { previewRecord } from '../records/preview-record';
import { pageOf } from '../search/search-homes';
import type { SearchQuery } from '../search/search-query';
import { homesInOrder } from '../search/sort-homes';
import type { Home, World } from '../world/world';
import type { SavedHome, SavedThings } from './saved-things';
import { serveUserOperations } from './serve-user-operations';

const HOMES_PER_PAGE = 20;

export function registerSavedHomeRoutes(
  server: FastifyInstance,
  identity: IdentityService,
  world: World,
  offMarket: ReadonlySet<string>,
) {
  // The kind decides where the id is looked up, so it must be stored along with the id.
  const homeOf = ({ id, kind }: Pick<SavedHome, 'id' | 'kind'>) =>
    kind === 'address' ? world.homeByAddressID(id) : world.homeByPreviewID(id);

  // The home must exist before anything is stored. Saving it again changes nothing, so the first
  // `savedAt` and the note survive.
  const save = ({ homes }: SavedThings, kind: SavedHome['kind'], id: string) => {
    if (!homeOf({ id, kind })) throw new HttpError(404, 'No such home');
    if (homes.some((home) => home.id === id)) return undefined;
    homes.push({ id, kind, savedAt: new Date().toISOString(), note: '' });
  };

  serveUserOperations(server, identity, {
    getUserFavoriteIDs: ({ account: { saved } }) => ({
      addressIDs: saved.homes.filter(({ kind }) => kind === 'address').map(({ id }) => id),
      previewIDs: saved.homes.filter(({ kind }) => kind === 'preview').map(({ id }) => id),
    }),

    getUserFavoritesV2: ({ account: { saved }, query, origin }) => {
      // A map keeps the order of insertion, which hands the order of saving on to `inOrder`. If
      // two entries lead to the same home, it is listed once, in the place of the first and with
      // the note of the second.
      const notes = new Map<Home, string>();
      for (const entry of entriesIn(saved, query.text('favoriteFolderID'))) {
        const home = homeOf(entry);
        // Entries whose home is no longer found are left out of the list but stay saved.
        if (home) notes.set(home, entry.note);
      }
      const homes = inOrder([...notes.keys()], query, world).filter(createStatusFilter(query));
      const favorites = pageOf(homes, query, HOMES_PER_PAGE).map((home) => ({
        ...savedRecord(home, world, origin, !offMarket.has(home.addressID)),
        note: notes.get(home),
      }));
      // Counted after the status filter and before paging, so with 45 matching homes it is 45 on
      // every page.
      return { favorites, totalHits: homes.length };
    },

    userFavoriteAddressPut: ({ account, path }) => save(account.saved, 'address', path('addressID')),
    userFavoritePreviewPut: ({ account, path }) => save(account.saved, 'preview', path('previewID')),
    userFavoriteAddressDelete: ({ account, path }) => remove(account.saved, path('addressID')),
    userFavoritePreviewDelete: ({ account, path }) => remove(account.saved, path('previewID')),
    updateUserFavoriteAddressData: ({ account, path, body }) =>
      writeNote(account.saved, path('addressID'), body('favoriteAddress').note),
    updateUserFavoritePreviewData: ({ account, path, body }) =>
      writeNote(account.saved, path('previewID'), body('favoritePreview').note),
  });
}

function remove(saved: SavedThings, id: string) {
  saved.homes = saved.homes.filter((home) => home.id !== id);
  // Without this the folders would keep ids that no saved home has, and saving the home again
  // would put it back into them.
  for (const folder of saved.folders) folder.homeIDs = folder.homeIDs.filter((homeID) => homeID !== id);
  return undefined;
}

function writeNote({ homes }: SavedThings, id: string, note: string) {
  const home = homes.find((saved) => saved.id === id);
  if (!home) throw new HttpError(404, 'This home is not saved');
  home.note = note;
  return { note };
}

/**
 * No folder id means all saved homes, while an unknown one gives an empty list and no error.
 */
function entriesIn({ homes, folders }: SavedThings, id: string | undefined) {
  if (!id) return homes;
  const folder = folders.find(({ folderID }) => folderID === id);
  return homes.filter((home) => folder?.homeIDs.includes(home.id));
}

/**
 * A home with a `previewID` is answered as a preview, whether or not it is in `offMarket`. For the
 * others, being off the market takes the listing out of the record and leaves the address.
 */
function savedRecord(home: Home, world: World, origin: string, isOnMarket: boolean): UserFavorite {
  if (home.previewID) return { preview: previewRecord(home, origin) };
  const address: Address = addressSummary(home, world);
  // By the field itself, empty or not, the app tells the homes with a listing from the others.
  if (home.caseID && isOnMarket) address.cases = [caseSummary(home, world, origin)];
  return { address };
}

/**
 * From the status of a home to the flag in the query that asks for it.
 */
const STATUS_FLAGS = { forSale: 'onMarket', sold: 'sold', toRent: 'rent', comingSoon: 'preview' } as const;

/** Without any of the flags all homes are wanted. */
function createStatusFilter(query: SearchQuery) {
  // With `onMarket` and `sold` set, homes for sale and sold ones pass and the other two kinds do
  // not. A flag sent as false counts as not set.
  const isFiltered = Object.values(STATUS_FLAGS).some(query.isTrue);
  return ({ status }: Home) => !isFiltered || query.isTrue(STATUS_FLAGS[status]);
}

/** The searches know these orders under other names. */
const SORT_KEYS: Record<string, string> = {
  [FavoritesSortBy.DaysForSale]: 'timeOnMarket',
  [FavoritesSortBy.MonthlyRent]: 'rent',
};

/** The homes come in the order in which they were saved. */
function inOrder(homes: readonly Home[], query: SearchQuery, world: World) {
  // Without `sortBy` and `sortAscending` the home saved last comes first.
  const sortBy = query.text('sortBy') ?? FavoritesSortBy.CreatedAt;
  // For other keys the whole world is sorted first and then cut down to the saved homes.
  // `includes` compares by identity, so the lookups and `homesInOrder` must give the same objects.
  const ascending =
    sortBy === FavoritesSortBy.CreatedAt
      ? homes
      : homesInOrder(world, SORT_KEYS[sortBy] ?? sortBy).filter((home) => homes.includes(home));
  return query.isTrue('sortAscending') ? ascending : ascending.toReversed();
}
