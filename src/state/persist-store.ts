import { type Observable, ReplaySubject } from 'rxjs';
import { type EntityStore, type StoreState, setProps } from './entity-store';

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
  /**
   * Chooses what the state takes over of the stored fields, all of them when not given. With it the storage is read
   * before every write as well: another tab of the browser may have changed it. `known` is what was in it last.
   */
  takeOver?: (stored: Partial<Props>, held: Props, known: Partial<Props>) => Partial<Props>;
};

type PersistedStore = {
  /** Gives true once reading has ended, also when there was nothing or nothing readable. */
  initialized$: Observable<true>;
  /** Takes over what another tab of the browser has changed, and gives whether it could be read. */
  readAnew: () => Promise<boolean>;
  /** Ends when all changes are in the storage, and fails when the last one is not. */
  whenStored: () => Promise<void>;
};

/** Lays the stored fields over the store's state, then writes every change in order. */
export function persistStore<Props extends object, Entity, Id extends PropertyKey>(
  store: EntityStore<Props, Entity, Id>,
  { key, storage, source = withoutEntities, takeOver }: PersistConfig<Props>,
): PersistedStore {
  const initialized$ = new ReplaySubject<true>(1);
  let seen = source(store.value);
  let known: Partial<Props> | undefined;
  let writing: Promise<void> = Promise.resolve();

  const read = async () => {
    const stored = withoutOddFields(await storage.getItem(key), store.initial, key);
    const fields = takeOver ? takeOver(stored, store.value, known ?? {}) : stored;
    known = stored;
    // What comes out of the storage need not go back there, unless something was changed meanwhile.
    if (haveSameFields(seen, source(store.value))) seen = source({ ...store.value, ...fields });
    store.update(setProps<StoreState<Props, Entity, Id>>(fields as object));
  };

  const write = async (changed: Partial<Props>) => {
    // What could not be read at the start is still there, and must not be replaced unread.
    const isReadFirst = takeOver !== undefined || known === undefined;
    if (isReadFirst) await read();
    const next = isReadFirst ? source(store.value) : changed;
    await storage.setItem(key, next);
    known = next;
  };

  const writeChanges = () => {
    store
      .select((state) => state)
      .subscribe((state) => {
        const next = source(state);
        if (haveSameFields(seen, next)) return;
        seen = next;
        writing = writing.catch(() => {}).then(() => write(next));
        writing.catch((error) => console.warn(`The state "${key}" could not be stored due to:`, error));
      });
  };

  const tryToRead = () =>
    read().then(
      () => true,
      (error) => {
        console.warn(`The stored state "${key}" could not be read due to:`, error);
        return false;
      },
    );

  tryToRead().then(() => {
    writeChanges();
    initialized$.next(true);
    initialized$.complete();
  });

  return {
    initialized$: initialized$.asObservable(),
    readAnew: () => writing.catch(() => {}).then(tryToRead),
    whenStored: () => writing,
  };
}

/**
 * A field that holds something else than at the first start would break whoever reads it, as would an empty place in a
 * list.
 */
function withoutOddFields<Props extends object>(
  stored: unknown,
  initial: Props,
  key: string,
): Partial<Props> {
  if (!isRecord(stored)) return {};
  const isOdd = (name: string) => {
    const first = initial[name as keyof Props];
    return first !== undefined && kindOf(first) !== kindOf(stored[name]);
  };
  const odd = Object.keys(stored).filter(isOdd);
  if (odd.length > 0) console.warn(`Left out of the stored state "${key}": ${odd.join(', ')}`);
  return Object.fromEntries(
    Object.entries(stored)
      .filter(([name]) => !odd.includes(name))
      .map(([name, value]) => [name, Array.isArray(value) ? value.filter((item) => item !== null) : value]),
  ) as Partial<Props>;
}

function kindOf(value: unknown) {
  if (value === null) return 'null';
  return Array.isArray(value) ? 'list' : typeof value;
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
