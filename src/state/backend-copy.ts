import { defer, finalize, type MonoTypeOperatorFunction, tap } from 'rxjs';
import type { Change, EntityStore, StoreState } from './entity-store';

/**
 * Keeps what a store repeats of the backend up to date. While an answer is on its way the backend may take a change that
 * the answer cannot know of yet: the change is then made to the answer as well.
 */
export function createBackendCopy<Props extends object, Entity, Id extends PropertyKey>(
  store: EntityStore<Props, Entity, Id>,
) {
  type StoreChange = Change<StoreState<Props, Entity, Id>>;
  const takenSinceAsked = new Set<StoreChange[]>();
  return {
    /** For what the backend has taken. */
    take: (...changes: StoreChange[]): void => {
      for (const taken of takenSinceAsked) taken.push(...changes);
      store.update(...changes);
    },
    /** For what the backend tells. */
    fill:
      <Answer>(toChange: (answer: Answer) => StoreChange): MonoTypeOperatorFunction<Answer> =>
      (answer$) =>
        defer(() => {
          const taken: StoreChange[] = [];
          takenSinceAsked.add(taken);
          return answer$.pipe(
            tap((answer) => store.update(toChange(answer), ...taken)),
            finalize(() => takenSinceAsked.delete(taken)),
          );
        }),
  };
}
