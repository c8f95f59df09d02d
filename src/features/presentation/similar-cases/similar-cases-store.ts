import type { CaseModel } from '@/domain/domain-cases/create-case';
import { createStore } from '@/state/entity-store';

type SimilarCases = {
  /** The home that they are like. */
  caseID: string;
  /** The most similar one first; absent while the search is under way. */
  similar?: readonly CaseModel[];
};

/** Each home keeps its own, for as long as the app runs: people go back and forth between them. */
export const similarCasesStore = createStore<object, SimilarCases>({
  name: 'mobileSimilarCases',
  initialState: {},
  idKey: 'caseID',
});
