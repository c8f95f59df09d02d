import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import type { UserSearch } from '@/domain/search/user-search';
import type { IdentityService } from '../identity/identity-service';
import { HttpError } from './http-error';
import type { SavedThings, StoredSearch } from './saved-things';
import { serveUserOperations } from './serve-user-operations';

export function registerSavedSearchRoutes(server: FastifyInstance, identity: IdentityService) {
  serveUserOperations(server, identity, {
    userSearches: ({ account: { saved }, query }) => {
      const size = query.number('perPage') ?? saved.searches.length;
      const start = ((query.number('page') ?? 1) - 1) * size;
      return { searches: saved.searches.slice(start, start + size).map(toAnswer) };
    },

    userSearchesPost: ({ account: { saved }, body }) => {
      const now = new Date().toISOString();
      const search = { ...body('search'), searchID: randomUUID(), createdAt: now, updatedAt: now };
      saved.searches.push(search);
      return toAnswer(search);
    },

    userSearchesPut: ({ account: { saved }, path, body }) => {
      const search = findSearch(saved, path('searchID'));
      const { searchID, createdAt } = search;
      Object.assign(search, body('search'), { searchID, createdAt, updatedAt: new Date().toISOString() });
      return toAnswer(search);
    },

    userSearchesDelete: ({ account: { saved }, path }) => {
      saved.searches = saved.searches.filter(({ searchID }) => searchID !== path('searchID'));
      return undefined;
    },
  });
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
