import { type Observable, ReplaySubject } from 'rxjs';
import type { EntityStore } from './entity-store';

/** Gives and takes whole values; how they become text is the storage's own matter. */
export type StateStorage = {
  getItem: (key: string) => Promise<unknown>;
  setItem: (key: string, value: unknown) => Promise<unknown>;
};

type PersistConfig<Props extends object> = {
  key: string;
  storage: StateStorage;
  /** What is written; all properties when not given. */
  source?: (state: Props) => Partial<Props>;
};

/**
 * Lays the stored fields over the store's state, then writes every change in order.
 * `initialized$` gives true once reading has ended, also when there was nothing or nothing readable.
 */
export function persistStore<Props extends object, Entity, Id extends PropertyKey>(
  store: EntityStore<Props, Entity, Id>,
  { key, storage, source = withoutEntities }: PersistConfig<Props>,
): { initialized$: Observable<true> } {
  const initialized$ = new ReplaySubject<true>(1);
  // Taken before reading, so that a change made meanwhile is written as well.
  let known = source(store.value);

  const read = async () => {
    try {
      const stored = await storage.getItem(key);
      if (!isRecord(stored)) return;
      store.update((state) => ({ ...state, ...stored }));
      known = source(store.value);
    } catch (error) {
      console.warn(`The stored state "${key}" could not be read due to:`, error);
    }
  };

  const writeChanges = () => {
    let writing: Promise<unknown> = Promise.resolve();
    store
      .select((state) => state)
      .subscribe((state) => {
        const next = source(state);
        if (haveSameFields(known, next)) return;
        known = next;
        writing = writing
          .then(() => storage.setItem(key, next))
          .catch((error) => console.warn(`The state "${key}" could not be stored due to:`, error));
      });
  };

  read().then(() => {
    writeChanges();
    initialized$.next(true);
    initialized$.complete();
  });

  return { initialized$: initialized$.asObservable() };
}

function withoutEntities<Props extends object>(state: Props): Partial<Props> {
  return Object.fromEntries(
    Object.entries(state).filter(([name]) => name !== 'entities' && name !== 'activeId'),
  ) as Partial<Props>;
}

function haveSameFields<Fields extends object>(one: Fields, other: Fields) {
  const names = new Set([...Object.keys(one), ...Object.keys(other)]) as Set<keyof Fields>;
  return [...names].every((name) => Object.is(one[name], other[name]));
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
