import { selectorFamily } from '@/state/entity-store';
import { similarCasesStore } from './similar-cases-store';

export class SimilarCasesQuery {
  /** Absent until the search for them has ended. */
  readonly selectByCaseID = selectorFamily((caseID: string) =>
    similarCasesStore.select(({ entities }) => entities.get(caseID)?.similar),
  );
}

export const similarCasesQuery = new SimilarCasesQuery();
