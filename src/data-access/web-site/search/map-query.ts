import { type MapStore, mapStore } from '@/data-access/search/map-store';

export class MapQuery {
  readonly pins$ = mapStore.entities$;
  readonly totalHits$ = mapStore.select(({ totalHits }) => totalHits);
  readonly bbox$ = mapStore.select(({ bbox }) => bbox);

  getValue(): MapStore['value'] {
    return mapStore.value;
  }
}

export const mapQuery = new MapQuery();
