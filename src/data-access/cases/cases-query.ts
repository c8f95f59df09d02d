import { selectorFamily } from '@/state/entity-store';
import { casesStore } from './cases-store';

export class CasesQuery {
  readonly cases$ = casesStore.entities$;
  readonly active$ = casesStore.active$;
  readonly isLoading$ = casesStore.select(({ isLoading }) => isLoading);
  readonly error$ = casesStore.select(({ error }) => error);
  readonly selectByCaseID = selectorFamily((caseID: string) =>
    casesStore.select(({ entities }) => entities.get(caseID)),
  );

  hasEntity(caseID: string): boolean {
    return casesStore.hasEntity(caseID);
  }
}

export const casesQuery = new CasesQuery();
