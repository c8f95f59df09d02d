/*
 * Loads broadband coverage by entrance address and keeps it in the store. load() only sends an id
 * into a subject; the subscription made in the constructor drops ids that are held or under way,
 * fetches the rest and stores the answers. Readers follow the result through InternetQuery, while
 * fetchFromTjekDitNet returns it directly and stores nothing.
 */
import { filter, finalize, map, mergeMap, type Observable, of, Subject } from 'rxjs';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import { httpClient } from '@/platform/http/http-client';
import { settings } from '@/settings';
import { setProp, upsertEntities } from '@/state/entity-store';
import { type BroadbandCoverage, toInternetConnection, toInternetConnections } from './internet-connections';
import { internetQuery } from './internet-query';
import { type InternetConnectionDetails, internetStore } from './internet-store';

/** Which broadband an address can have, by the id of its entrance. */
export class InternetService {
  readonly toInternetConnections = toInternetConnections;
  readonly toInternetConnection = toInternetConnection;

  private readonly loadByEntryAddressID$ = new Subject<string>();
  /**
   * Ids whose request is under way, which the store cannot know of yet.
   */
  private readonly loading = new Set<string>();

  constructor() {
    // Must come before the first load(), as a Subject does not repeat earlier values to late
    // subscribers.
    this.doLoad();
  }

  load(entryAddressID: string): void {
    this.loadByEntryAddressID$.next(entryAddressID);
  }

  /** Gives nothing after a failure. */
  fetchFromTjekDitNet(entryAddressID: string): Observable<InternetConnectionDetails | undefined> {
    const held = internetStore.getEntity(entryAddressID);
    if (held) return of(held);
    const url = `${settings.webOrigin}/api/tjekditnet?entryAddressID=${encodeURIComponent(entryAddressID)}`;
    // An answer without coverage still becomes four entries without speeds. Once stored, it counts
    // as held and is not asked for again.
    return sentRequestBody(httpClient.get<BroadbandCoverage>(url)).pipe(
      map((coverage) => ({ entryAddressID, connections: toInternetConnections(coverage) })),
      logFailure(
        'error',
        `Failed to fetch internet connection details for "${entryAddressID}" due to:`,
        undefined,
      ),
    );
  }

  /**
   * Different addresses load side by side through mergeMap, where switchMap would drop the earlier
   * one. After a failure the subscriber upserts nothing and just lowers the flag.
   */
  private doLoad() {
    this.loadByEntryAddressID$
      .pipe(
        filter((id) => !internetQuery.hasEntity(id) && !this.loading.has(id)),
        mergeMap((id) => {
          internetStore.update(setProp('isLoading', true));
          this.loading.add(id);
          // Runs after a success has been stored, so hasEntity takes over from the set without a
          // gap. After a failure the id is free to be tried again.
          return this.fetchFromTjekDitNet(id).pipe(finalize(() => this.loading.delete(id)));
        }),
      )
      .subscribe((details) =>
        internetStore.update(upsertEntities(details ? [details] : []), setProp('isLoading', false)),
      );
  }
}

export const internetService = new InternetService();
