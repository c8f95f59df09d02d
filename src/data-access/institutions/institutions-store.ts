import type { Institution } from '@/api-client/records/institution';
import { createStore } from '@/state/entity-store';

type MunicipalityInstitutions = { municipalityCode: number; institutions: Institution[] };

export const institutionsStore = createStore<object, MunicipalityInstitutions, number>({
  name: 'institutions',
  initialState: {},
  idKey: 'municipalityCode',
});
