import { filter, map, mergeMap, type Observable, of, Subject } from 'rxjs';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import { httpClient } from '@/platform/http/http-client';
import { settings } from '@/settings';
import { upsertEntities } from '@/state/entity-store';
import { radonQuery } from './radon-query';
import { type RadonRating, radonStore } from './radon-store';

type RadonRequest = { addressID: string; coordinates?: { lon: number; lat: number } };

/** Asks an outside service for the radon risk of an address, once for as long as the program runs. */
export class RadonService {
  private readonly load$ = new Subject<RadonRequest>();

  constructor() {
    this.doLoad();
  }

  fetchRating(request: RadonRequest): void {
    this.load$.next(request);
  }

  fetchRadonRating({ addressID, coordinates }: RadonRequest): Observable<RadonRating> {
    if (!coordinates) return of({ addressID, rating: null });
    const { lon, lat } = coordinates;
    const url = `${settings.radonOrigin}/postgrest/rpc/radonklassebylonlat?token=${settings.valuationToken}&lon=${lon}&lat=${lat}`;
    return sentRequestBody(httpClient.get<string>(url, { responseType: 'text' })).pipe(
      map((text) => ({ addressID, rating: toRating(text) })),
    );
  }

  private doLoad() {
    this.load$
      .pipe(
        filter(({ addressID }) => !radonQuery.hasEntity(addressID)),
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
      .subscribe((rating) => radonStore.update(upsertEntities(rating)));
  }
}

function toRating(text?: string): number | null {
  const rating = text?.trim() ? Number(text) : Number.NaN;
  return Number.isNaN(rating) ? null : rating;
}

export const radonService = new RadonService();
