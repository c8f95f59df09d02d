/*
 * Stores, changes, lists and deletes the searches that a user saved. A search is kept nearly as
 * the app sent it, once it has a query and metadata, while its id and times are set here.
 * `findSearch` is exported because the news routes need the same lookup with the same 404.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import type { UserSearch } from '@/domain/search/user-search';
import { HttpError } from '../http-error';
import type { IdentityService } from '../identity/identity-service';
import type { SavedThings, StoredSearch } from './saved-things';
import { serveUserOperations, type UserCall } from './serve-user-operations';

export function registerSavedSearchRoutes(server: FastifyInstance, identity: IdentityService) {
  serveUserOperations(server, identity, {
    userSearches: ({ account: { saved }, query }) => {
      // Without `perPage` one page holds everything.
      const size = query.number('perPage') ?? saved.searches.length;
      // Pages count from 1: page 2 with 10 per page starts at index 10 and ends before 20. Past
      // the end the list is empty.
      const start = ((query.number('page') ?? 1) - 1) * size;
      return { searches: saved.searches.slice(start, start + size).map(toAnswer) };
    },

    userSearchesPost: (call) => {
      const now = new Date().toISOString();
      // Id and times follow the body, so they win over any that it brings.
      const search = { ...readSearch(call), searchID: randomUUID(), createdAt: now, updatedAt: now };
      call.account.saved.searches.push(search);
      return toAnswer(search);
    },

    userSearchesPut: (call) => {
      const search = findSearch(call.account.saved, call.path('searchID'));
      // Read before the body is laid over the search, which could otherwise replace them.
      const { searchID, createdAt } = search;
      // `readSearch` runs before anything is assigned, so a body that it turns down leaves the
      // stored search as it was.
      Object.assign(search, readSearch(call), { searchID, createdAt, updatedAt: new Date().toISOString() });
      return toAnswer(search);
    },

    userSearchesDelete: ({ account: { saved }, path }) => {
      saved.searches = saved.searches.filter(({ searchID }) => searchID !== path('searchID'));
      return undefined;
    },
  });
}

/** A search without these would make trouble each time the news are read. */
function readSearch({ body }: UserCall) {
  // `instanceof` also turns down null and plain text, which a check for undefined would let
  // through.
  const search = body('search');
  const isWhole = search.query instanceof Object && search.metadata instanceof Object;
  if (!isWhole) throw new HttpError(400, 'A search needs its query and its metadata');
  return search;
}

export function findSearch({ searches }: SavedThings, id: string) {
  const search = searches.find(({ searchID }) => searchID === id);
  if (!search) throw new HttpError(404, 'No such search');
  return search;
}

/** The app's record holds a date where JSON holds its text. */
function toAnswer(search: StoredSearch) {
  return search as unknown as UserSearch;
}
