import type { Observable } from 'rxjs';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { selectorFamily } from '@/state/entity-store';
import { type CasesProps, type CasesStore, casesStore } from './cases-store';

export class CasesQuery {
  readonly cases$: Observable<readonly CaseModel[]>;
  readonly active$: Observable<CaseModel | undefined>;
  readonly isLoading$: Observable<boolean>;
  readonly error$: Observable<CasesProps['error']>;
  readonly selectByCaseID: (caseID: string) => Observable<CaseModel | undefined>;

  constructor(private readonly store: CasesStore) {
    this.cases$ = store.entities$;
    this.active$ = store.active$;
    this.isLoading$ = store.select(({ isLoading }) => isLoading);
    this.error$ = store.select(({ error }) => error);
    this.selectByCaseID = selectorFamily((caseID) => store.select(({ entities }) => entities.get(caseID)));
  }

  hasEntity(caseID: string): boolean {
    return this.store.hasEntity(caseID);
  }
}

export const casesQuery = new CasesQuery(casesStore);
