import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import type { BoundingBox } from '@/domain/search/search-filters';
import { createStore } from '@/state/entity-store';

/** A case or a sold address under its own id. */
export type MapPinRecord = (Case | Address) & { id: string };

type MapProps = {
  /** Absent when the last answer had none. */
  totalHits?: number;
  bbox?: BoundingBox;
};

export const mapStore = createStore<MapProps, MapPinRecord>({ name: 'map', initialState: { totalHits: 0 } });
export type MapStore = typeof mapStore;
