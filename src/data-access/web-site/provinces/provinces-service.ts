import { filter, map, type Observable, Subject, switchMap, tap } from 'rxjs';
import type { Province } from '@/api-client/records/location';
import { createProvincesApi } from '@/api-client/setup/factories';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import { setEntities, setProp } from '@/state/entity-store';
import { provincesQuery } from './provinces-query';
import { provincesStore } from './provinces-store';

export class ProvincesService {
  private readonly api = createProvincesApi();

  private readonly load$ = new Subject<void>();

  constructor() {
    this.doLoad();
  }

  load(): void {
    this.load$.next();
  }

  /** Once the list is held, a stream of it that does not end. */
  fetchProvinces(): Observable<readonly Province[]> {
    if (provincesQuery.getCount() > 0) return provincesQuery.provinces$;
    return sentRequestBody(this.api.provinces()).pipe(
      map((body) => body?.provinces ?? []),
      tap((provinces) => provincesStore.update(setEntities(provinces))),
    );
  }

  findProvince(isWanted: (province: Province) => boolean): Observable<Province | undefined> {
    return this.fetchProvinces().pipe(map((provinces) => provinces.find(isWanted)));
  }

  private doLoad() {
    this.load$
      .pipe(
        filter(() => provincesQuery.getCount() === 0),
        tap(() => provincesStore.update(setProp('isLoading', true))),
        switchMap(() =>
          this.fetchProvinces().pipe(logFailure('error', 'Failed to fetch provinces due to:', [])),
        ),
      )
      .subscribe(() => provincesStore.update(setProp('isLoading', false)));
  }
}

export const provincesService = new ProvincesService();
