import type { Observable } from 'rxjs';
import type { Institution } from '@/api-client/records/institution';
import { selectorFamily } from '@/state/entity-store';
import { type InstitutionsStore, institutionsStore } from './institutions-store';

const NONE: readonly Institution[] = [];

export class InstitutionsQuery {
  readonly selectMunicipalityInstitutions: (municipalityCode: number) => Observable<readonly Institution[]>;

  constructor(private readonly store: InstitutionsStore) {
    this.selectMunicipalityInstitutions = selectorFamily((municipalityCode) =>
      store.select(({ entities }) => entities.get(municipalityCode)?.institutions ?? NONE),
    );
  }

  hasMunicipalityInstitutions(municipalityCode: number): boolean {
    return this.store.hasEntity(municipalityCode);
  }
}

export const institutionsQuery = new InstitutionsQuery(institutionsStore);
