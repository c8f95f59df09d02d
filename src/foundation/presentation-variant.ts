import { createStore, setProp } from '@/state/entity-store';

/** From where the shown home was opened, when that makes a difference on its page. */
export type CaseVariant = 'highlighted';

type PresentationState = { caseVariant: CaseVariant | undefined };

const store = createStore<PresentationState>({
  name: 'presentation',
  initialState: { caseVariant: undefined },
});

export const presentationQuery = { caseVariant$: store.select(({ caseVariant }) => caseVariant) };

export const presentationService = {
  setCaseVariant: (variant?: CaseVariant) => store.update(setProp('caseVariant', variant)),
  resetCaseVariant: () => store.update(setProp('caseVariant', undefined)),
};
