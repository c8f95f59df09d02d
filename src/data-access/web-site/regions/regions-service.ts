import { filter, type Observable, of, Subject, switchMap } from 'rxjs';
import { setEntities } from '@/state/entity-store';
import { regionsQuery } from './regions-query';
import { type DanishRegion, regionsStore } from './regions-store';

const REGIONS: readonly DanishRegion[] = [
  { name: 'Region Hovedstaden', slug: 'region-hovedstaden' },
  { name: 'Region Midtjylland', slug: 'region-midtjylland' },
  { name: 'Region Sjælland', slug: 'region-sjaelland' },
  { name: 'Region Nordjylland', slug: 'region-nordjylland' },
  { name: 'Region Syddanmark', slug: 'region-syddanmark' },
];

export class RegionsService {
  private readonly load$ = new Subject<void>();

  constructor() {
    this.doLoad();
  }

  load(): void {
    this.load$.next();
  }

  fetchRegions(): Observable<readonly DanishRegion[]> {
    return of(REGIONS);
  }

  private doLoad() {
    this.load$
      .pipe(
        filter(() => regionsQuery.getCount() === 0),
        switchMap(() => this.fetchRegions()),
      )
      .subscribe((regions) => regionsStore.update(setEntities(regions)));
  }
}

export const regionsService = new RegionsService();
