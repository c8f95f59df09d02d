import type { Institution } from '@/api-client/records/institution';
import { selectorFamily } from '@/state/entity-store';
import { institutionsStore } from './institutions-store';

const NONE: readonly Institution[] = [];

export class InstitutionsQuery {
  readonly selectMunicipalityInstitutions = selectorFamily((municipalityCode: number) =>
    institutionsStore.select(({ entities }) => entities.get(municipalityCode)?.institutions ?? NONE),
  );

  hasMunicipalityInstitutions(municipalityCode: number): boolean {
    return institutionsStore.hasEntity(municipalityCode);
  }
}

export const institutionsQuery = new InstitutionsQuery();
