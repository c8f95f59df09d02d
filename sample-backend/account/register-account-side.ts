/*
 * Creates the objects that the account routes share, once per server, and hands them to the
 * functions that register the routes. The routes for users sit in a Fastify scope of their own,
 * whose hook saves the accounts with every answer. The control routes get the same `newsTiming`
 * and `offMarket` as the news routes, so what changes in them takes effect at the next request.
 */
import type { FastifyInstance } from 'fastify';
import { PushSender } from '../control/push-sender';
import { registerBrowserBuild } from '../control/register-browser-build';
import { registerControlRoutes } from '../control/register-control-routes';
import { registerWebSitePages } from '../control/register-web-site-pages';
import { RemoteValues } from '../control/remote-values';
import { Traffic } from '../control/traffic';
import { Accounts } from '../identity/accounts';
import { IdentityService } from '../identity/identity-service';
import { Mailbox } from '../identity/mailbox';
import { registerIdentityRoutes } from '../identity/register-identity-routes';
import type { World } from '../world/world';
import { registerFolderRoutes } from './register-folder-routes';
import { registerNewsRoutes } from './register-news-routes';
import { registerPlaceRoutes } from './register-place-routes';
import { registerProfileRoutes } from './register-profile-routes';
import { registerSavedHomeRoutes } from './register-saved-home-routes';
import { registerSavedSearchRoutes } from './register-saved-search-routes';
import { registerUnsubscribeRoutes } from './register-unsubscribe-routes';

export type AccountSideOptions = {
  /** Keeps the accounts over a restart. Without it they are forgotten. */
  dataFolder?: string;
  /** The app as exported for the browser. */
  browserBuild?: string;
};

/** Everything about the users, and what tests may do with the server. */
export function registerAccountSide(
  server: FastifyInstance,
  world: World,
  { dataFolder, browserBuild = 'dist' }: AccountSideOptions,
) {
  const accounts = new Accounts(dataFolder);
  const mailbox = new Mailbox();
  const identity = new IdentityService(accounts, mailbox);
  const traffic = new Traffic();
  const push = new PushSender();
  const remoteValues = new RemoteValues();
  // An object and not a bare number, since the news routes read `delayMs` anew at each request. A
  // number would be copied and stay as it was at the start.
  const newsTiming = { delayMs: 5000 };
  const offMarket = new Set<string>();

  traffic.watch(server);
  // Fastify keeps a hook within the scope that adds it and the scopes inside, so the routes
  // registered on `server` below do not save the accounts.
  server.register(async (users) => {
    // Runs before the answer goes out, also after requests that only read. Fastify takes a value
    // returned from this hook as the new payload, so `save` must not return one.
    users.addHook('onSend', async () => accounts.save());
    // The inner scope keeps hooks and parsers added to `group` away from the other user routes.
    users.register(async (group) => registerIdentityRoutes(group, identity));
    users.register(async (group) =>
      registerControlRoutes(group, { traffic, push, remoteValues, newsTiming, offMarket, mailbox, identity }),
    );
    registerProfileRoutes(users, identity);
    registerSavedHomeRoutes(users, identity, world, offMarket);
    registerFolderRoutes(users, identity);
    registerSavedSearchRoutes(users, identity);
    registerPlaceRoutes(users, identity);
    registerNewsRoutes(users, identity, world, newsTiming, offMarket);
    registerUnsubscribeRoutes(users, accounts);
  });
  push.registerRoutes(server);
  remoteValues.registerRoutes(server);
  registerWebSitePages(server, world);
  registerBrowserBuild(server, browserBuild);
}
