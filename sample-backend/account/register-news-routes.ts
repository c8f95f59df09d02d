/*
 * Serves the news about saved homes and searches and records which of them the user has seen. News
 * are worked out from the world at each request; only the ids of viewed ones are kept with the
 * account. Listing and marking must therefore build the same ids, which is why `searchNewsID` is
 * shared.
 */
import type { FastifyInstance } from 'fastify';
import type { IdentityService } from '../identity/identity-service';
import { caseSummary } from '../records/case-record';
import { previewRecord } from '../records/preview-record';
import type { World } from '../world/world';
import { listNotifications, searchNewsID } from './list-notifications';
import { findSearch } from './register-saved-search-routes';
import type { SavedThings } from './saved-things';
import { newsAboutSearch } from './search-news';
import { serveUserOperations } from './serve-user-operations';

/** News follow this long after something was saved. */
export type NewsTiming = { delayMs: number };

export function registerNewsRoutes(
  server: FastifyInstance,
  identity: IdentityService,
  world: World,
  timing: NewsTiming,
  offMarket: ReadonlySet<string>,
) {
  serveUserOperations(server, identity, {
    // The limit is counted back from the time of the request, so something saved just now turns up
    // in a later one.
    getUserNotifications: ({ account: { saved } }) => ({
      notifications: listNotifications(saved, world, new Date(Date.now() - timing.delayMs), offMarket),
    }),

    getUserNotificationsSavedSearchesCases: ({ account: { saved }, path, origin }) => {
      // An unknown search ends in a 404, but a date without news leaves the three lists undefined.
      const news = newsAboutSearch(findSearch(saved, path('searchID')), world).get(path('date'));
      return {
        isNew: news?.isNew.map((home) => caseSummary(home, world, origin)),
        priceChanges: news?.priceChanges.map((home) => caseSummary(home, world, origin)),
        previews: news?.previews.map((home) => previewRecord(home, origin)),
      };
    },

    // Stores the id without looking up the search. It takes effect when `listNotifications` builds
    // the same one.
    notificationSavedSearchViewedPost: ({ account: { saved }, path }) =>
      markViewed(saved, searchNewsID(path('searchID'), path('date'))),
    notificationViewedPost: ({ account: { saved }, path }) => markViewed(saved, path('notificationID')),
  });
}

function markViewed(saved: SavedThings, id: string) {
  // The set keeps an id once, however often the same news is viewed.
  saved.viewedNews = [...new Set([...saved.viewedNews, id])];
  return undefined;
}
