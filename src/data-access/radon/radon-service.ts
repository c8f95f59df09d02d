import { filter, map, mergeMap, type Observable, of, Subject } from 'rxjs';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import { type HttpClient, httpClient } from '@/platform/http/http-client';
import { settings } from '@/settings';
import { upsertEntities } from '@/state/entity-store';
import { type RadonQuery, radonQuery } from './radon-query';
import { type RadonRating, type RadonStore, radonStore } from './radon-store';

export type RadonRequest = { addressID: string; coordinates?: { lon: number; lat: number } };

/** Asks an outside service for the radon risk of an address, once for as long as the program runs. */
export class RadonService {
  private readonly load$ = new Subject<RadonRequest>();

  constructor(
    private readonly api: HttpClient,
    private readonly store: RadonStore,
    private readonly query: RadonQuery,
  ) {
    this.doLoad();
  }

  fetchRating(request: RadonRequest): void {
    this.load$.next(request);
  }

  fetchRadonRating({ addressID, coordinates }: RadonRequest): Observable<RadonRating> {
    if (!coordinates) return of({ addressID, rating: null });
    const { lon, lat } = coordinates;
    const url = `${settings.radonOrigin}/postgrest/rpc/radonklassebylonlat?token=${settings.valuationToken}&lon=${lon}&lat=${lat}`;
    return sentRequestBody(this.api.get<string>(url, { responseType: 'text' })).pipe(
      map((text) => ({ addressID, rating: toRating(text) })),
    );
  }

  private doLoad() {
    this.load$
      .pipe(
        filter(({ addressID }) => !this.query.hasEntity(addressID)),
        mergeMap(({ addressID, coordinates }) =>
          this.fetchRadonRating({ addressID, coordinates }).pipe(
            logFailure(
              'error',
              `Error fetching radon rating for ${JSON.stringify({ addressID, coordinates })}`,
              { addressID, rating: null },
            ),
          ),
        ),
      )
      .subscribe((rating) => this.store.update(upsertEntities(rating)));
  }
}

function toRating(text?: string): number | null {
  const rating = text?.trim() ? Number(text) : Number.NaN;
  return Number.isNaN(rating) ? null : rating;
}

export const radonService = new RadonService(httpClient, radonStore, radonQuery);
