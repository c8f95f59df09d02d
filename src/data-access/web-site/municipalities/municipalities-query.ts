/*
 * Reads municipalities and their plans from the store, both as streams and as answers for the
 * moment.
 */
import type { MunicipalityPlan } from '@/api-client/records/municipality';
import { selectorFamily } from '@/state/entity-store';
import { municipalitiesStore } from './municipalities-store';

/**
 * Shared, so that a municipality without plans yields the same reference each time.
 */
const NONE: readonly MunicipalityPlan[] = [];

export class MunicipalitiesQuery {
  readonly municipalities$ = municipalitiesStore.entities$;
  readonly selectPlans = selectorFamily((municipalityCode: number) =>
    municipalitiesStore.select(({ entities }) => entities.get(municipalityCode)?.plans ?? NONE),
  );

  getCount(): number {
    return municipalitiesStore.getCount();
  }

  /**
   * False for an empty list too, so loadPlans() asks again for a municipality whose answer held no
   * plans.
   */
  hasPlans(municipalityCode: number): boolean {
    return Boolean(municipalitiesStore.getEntity(municipalityCode)?.plans?.length);
  }
}

export const municipalitiesQuery = new MunicipalitiesQuery();
