import type { Municipality, MunicipalityPlan } from '@/api-client/records/municipality';
import { createStore } from '@/state/entity-store';

/** The plans are those of the first address that was asked for in the municipality. */
export type MunicipalityWithPlans = Municipality & { plans?: MunicipalityPlan[] };

export const municipalitiesStore = createStore<object, MunicipalityWithPlans, number>({
  name: 'municipalities',
  initialState: {},
  idKey: 'municipalityCode',
});
