import type { CaseModel } from '@/domain/domain-cases/create-case';
import { createStore } from '@/state/entity-store';

type CasesProps = {
  isLoading: boolean;
  /** The latest failure. It stays, also when later homes arrive. */
  error?: { text: unknown };
};

export const casesStore = createStore<CasesProps, CaseModel>({
  name: 'cases',
  initialState: { isLoading: false },
  idKey: 'caseID',
});
