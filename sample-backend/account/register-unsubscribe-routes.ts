/*
 * Shows and ends mail subscriptions for the user whose `mailHash` is in the path. Both helpers
 * return parts of the stored account and no copies, so setting a field on the result changes the
 * account.
 */
import type { FastifyInstance } from 'fastify';
import { serveOperation } from '../homes/serve-operation';
import { HttpError } from '../http-error';
import type { Accounts } from '../identity/accounts';

/** What the links at the foot of the portal's mails do. They work without signing in. */
export function registerUnsubscribeRoutes(server: FastifyInstance, accounts: Accounts) {
  const savedBy = (userHash: string) => {
    const account = accounts.all.find(({ mailHash }) => mailHash === userHash);
    if (!account) throw new HttpError(404, 'No such user');
    return account.saved;
  };
  // A search that is missing and one without `subscribe` end in the same 404.
  const alertsOf = (userHash: string, id: string) => {
    const alerts = savedBy(userHash).searches.find(({ searchID }) => searchID === id)?.metadata.subscribe;
    if (!alerts) throw new HttpError(404, 'No such search');
    return alerts;
  };

  serveOperation(server, 'getSubscribeStatusUserFavorite', ({ path }) => ({
    isSubscribed: savedBy(path('userHash')).consent.favorites,
  }));
  serveOperation(server, 'unsubscribeUserFavorite', ({ path }) => {
    // This is the consent that the profile shows, so it also empties the news about saved homes.
    savedBy(path('userHash')).consent.favorites = false;
    return { isSubscribed: false };
  });
  serveOperation(server, 'getSubscribeStatusSavedSearch', ({ path }) => ({
    isSubscribed: alertsOf(path('userHash'), path('searchID')).email,
  }));
  serveOperation(server, 'unsubscribeSavedSearch', ({ path }) => {
    // Ends the mails of this one search. The user's consent for searches stays, and with it their
    // news in the app.
    alertsOf(path('userHash'), path('searchID')).email = false;
    return { isSubscribed: false };
  });
}
