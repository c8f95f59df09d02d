import { filter, map, type Observable, Subject, switchMap, tap } from 'rxjs';
import type { Province } from '@/api-client/records/location';
import { createProvincesApi } from '@/api-client/setup/factories';
import type { ProvincesApi } from '@/api-client/tags';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import { setEntities, setProp } from '@/state/entity-store';
import { type ProvincesQuery, provincesQuery } from './provinces-query';
import { type ProvincesStore, provincesStore } from './provinces-store';

export class ProvincesService {
  private readonly load$ = new Subject<void>();

  constructor(
    private readonly api: ProvincesApi,
    private readonly store: ProvincesStore,
    private readonly query: ProvincesQuery,
  ) {
    this.doLoad();
  }

  load(): void {
    this.load$.next();
  }

  /** Once the list is held, a stream of it that does not end. */
  fetchProvinces(): Observable<readonly Province[]> {
    if (this.query.getCount() > 0) return this.query.provinces$;
    return sentRequestBody(this.api.provinces()).pipe(
      map((body) => body?.provinces ?? []),
      tap((provinces) => this.store.update(setEntities(provinces))),
    );
  }

  findProvince(isWanted: (province: Province) => boolean): Observable<Province | undefined> {
    return this.fetchProvinces().pipe(map((provinces) => provinces.find(isWanted)));
  }

  private doLoad() {
    this.load$
      .pipe(
        filter(() => this.query.getCount() === 0),
        tap(() => this.store.update(setProp('isLoading', true))),
        switchMap(() =>
          this.fetchProvinces().pipe(logFailure('error', 'Failed to fetch provinces due to:', [])),
        ),
      )
      .subscribe(() => this.store.update(setProp('isLoading', false)));
  }
}

export const provincesService = new ProvincesService(createProvincesApi(), provincesStore, provincesQuery);
