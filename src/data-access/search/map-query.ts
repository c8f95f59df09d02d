import type { Observable } from 'rxjs';
import type { BoundingBox } from '@/domain/search/search-filters';
import { type MapPinRecord, type MapStore, mapStore } from './map-store';

export class MapQuery {
  readonly pins$: Observable<readonly MapPinRecord[]>;
  readonly totalHits$: Observable<number | undefined>;
  readonly bbox$: Observable<BoundingBox | undefined>;

  constructor(private readonly store: MapStore) {
    this.pins$ = store.entities$;
    this.totalHits$ = store.select(({ totalHits }) => totalHits);
    this.bbox$ = store.select(({ bbox }) => bbox);
  }

  getValue(): MapStore['value'] {
    return this.store.value;
  }
}

export const mapQuery = new MapQuery(mapStore);
