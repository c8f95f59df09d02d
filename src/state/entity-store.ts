import { Observable, type Subscriber } from 'rxjs';

/**
 * A store whose subscribers may write to it while they are being told of a change.
 *
 * A nested update changes the state at once and returns; the outermost one goes on telling until all
 * subscribers have seen the newest state. Nobody is ever handed a state that is already out of date,
 * so the last value that a subscriber hears is always the one that the store holds.
 */
export class EntityStore<Props extends object, Entity = never, Id extends PropertyKey = string> {
  readonly name: string;
  /** All entities in the order in which they were added; the same list for as long as none changes. */
  readonly entities$: Observable<readonly Entity[]>;
  readonly active$: Observable<Entity | undefined>;
  readonly initial: StoreState<Props, Entity, Id>;

  private state: StoreState<Props, Entity, Id>;
  private readonly idKey: string;
  private readonly listeners = new Set<() => void>();
  private isTelling = false;
  private hasNews = false;

  constructor({ name, initialState, idKey }: StoreConfig<Props, Entity>) {
    this.name = name;
    this.idKey = String(idKey ?? 'id');
    this.initial = { ...initialState, entities: new Map(), activeId: undefined };
    this.state = this.initial;
    this.entities$ = this.select((state) => listOf(state.entities));
    this.active$ = this.select(({ entities, activeId }) =>
      activeId === undefined ? undefined : entities.get(activeId),
    );
  }

  get value(): StoreState<Props, Entity, Id> {
    return this.state;
  }

  /** Applies all changes as one step. */
  update(...changes: readonly Change<StoreState<Props, Entity, Id>>[]): void {
    const next = changes.reduce((state, change) => change(state, this), this.state);
    if (next === this.state) return;
    this.state = next;
    this.hasNews = true;
    this.tell();
  }

  /** The slice as it is now, then each other value that it takes. Derive lists after selecting, not in here. */
  select<Slice>(selector: (state: StoreState<Props, Entity, Id>) => Slice): Observable<Slice> {
    return new Observable((subscriber) => this.listen(selector, Object.is, subscriber));
  }

  /** Several properties that belong together: never a mixture of old and new ones. */
  selectProps<Key extends keyof StoreState<Props, Entity, Id>>(
    ...keys: readonly Key[]
  ): Observable<Pick<StoreState<Props, Entity, Id>, Key>> {
    type Picked = Pick<StoreState<Props, Entity, Id>, Key>;
    const pick = (state: StoreState<Props, Entity, Id>) =>
      Object.fromEntries(keys.map((key) => [key, state[key]])) as Picked;
    const areEqual = (one: Picked, other: Picked) => keys.every((key) => Object.is(one[key], other[key]));
    return new Observable((subscriber) => this.listen(pick, areEqual, subscriber));
  }

  hasEntity(id: Id): boolean {
    return this.state.entities.has(id);
  }

  getEntity(id: Id): Entity | undefined {
    return this.state.entities.get(id);
  }

  getCount(): number {
    return this.state.entities.size;
  }

  idOf(entity: Entity): Id {
    return (entity as Record<string, Id>)[this.idKey] as Id;
  }

  private listen<Slice>(
    selector: (state: StoreState<Props, Entity, Id>) => Slice,
    areEqual: (one: Slice, other: Slice) => boolean,
    subscriber: Subscriber<Slice>,
  ) {
    let told: { slice: Slice } | undefined;
    const listener = () => {
      const slice = selector(this.state);
      if (told && areEqual(told.slice, slice)) return;
      told = { slice };
      subscriber.next(slice);
    };
    // Listening starts before the first value is given: whoever writes on hearing it hears the answer too.
    this.listeners.add(listener);
    this.tell(listener);
    return () => {
      this.listeners.delete(listener);
    };
  }

  private tell(newcomer?: () => void) {
    if (this.isTelling) {
      newcomer?.();
      return;
    }
    this.isTelling = true;
    try {
      newcomer?.();
      while (this.hasNews) {
        this.hasNews = false;
        for (const listener of this.listeners) listener();
      }
    } finally {
      this.isTelling = false;
    }
  }
}

export function createStore<Props extends object, Entity = never, Id extends PropertyKey = string>(
  config: StoreConfig<Props, Entity>,
) {
  return new EntityStore<Props, Entity, Id>(config);
}

export type StoreConfig<Props extends object, Entity> = {
  name: string;
  initialState: Props;
  /** The field that tells entities apart; "id" when not given. */
  idKey?: keyof Entity;
};

export type StoreState<Props extends object, Entity = never, Id extends PropertyKey = string> = Props &
  EntityState<Entity, Id>;

type EntityState<Entity, Id extends PropertyKey> = {
  readonly entities: ReadonlyMap<Id, Entity>;
  readonly activeId: Id | undefined;
};

/** One step of an update: gives the next state, or the very same one when nothing changes. */
export type Change<State> = (state: State, store: StoreFacts) => State;

// biome-ignore lint/suspicious/noExplicitAny: a change asks any store for its first state and its ids
type StoreFacts = { initial: any; idOf: (entity: any) => any };

export function setProp<State extends object, Key extends keyof State>(
  key: Key,
  value: State[Key] | ((held: State[Key]) => State[Key]),
): Change<State> {
  return (state) => {
    const next = isFunction<State[Key]>(value) ? value(state[key]) : value;
    return Object.is(next, state[key]) ? state : { ...state, [key]: next };
  };
}

export function setProps<State extends object>(
  values: NoInfer<Partial<State>> | ((state: NoInfer<State>) => NoInfer<Partial<State>>),
): Change<State> {
  return (state) => {
    const next = typeof values === 'function' ? values(state) : values;
    const isSame = (Object.keys(next) as (keyof State)[]).every((key) => Object.is(next[key], state[key]));
    return isSame ? state : { ...state, ...next };
  };
}

/** Replaces all entities. */
export function setEntities<State extends AnyEntityState>(
  entities: readonly EntityOf<State>[],
): Change<State> {
  return (state, store) => ({
    ...state,
    entities: new Map(entities.map((entity) => [store.idOf(entity), entity])),
  });
}

/** An entity that is already held keeps its place and takes the new value. */
export function addEntities<State extends AnyEntityState>(
  added: EntityOf<State> | readonly EntityOf<State>[],
): Change<State> {
  return changeEntities((entities, store) => {
    for (const entity of toList(added)) entities.set(store.idOf(entity), entity);
  });
}

/** Adds new entities and lays the given fields over those of the held ones. */
export function upsertEntities<State extends AnyEntityState>(
  changed: Partial<EntityOf<State>> | readonly Partial<EntityOf<State>>[],
): Change<State> {
  return changeEntities((entities, store) => {
    for (const entity of toList(changed)) {
      const id = store.idOf(entity);
      entities.set(id, { ...entities.get(id), ...entity });
    }
  });
}

export function deleteEntities<State extends AnyEntityState>(
  ids: PropertyKey | readonly PropertyKey[],
): Change<State> {
  return changeEntities((entities) => {
    for (const id of toList(ids)) entities.delete(id);
  });
}

export function setActiveId<State extends AnyEntityState>(activeId: State['activeId']): Change<State> {
  return (state) => (state.activeId === activeId ? state : { ...state, activeId });
}

/** Removes all entities and puts the first properties back. */
export function reset<State extends object>(): Change<State> {
  return (_state, store) => store.initial;
}

/** Gives the same stream for the same argument, so that a screen can ask for it while it renders. */
export function selectorFamily<Argument, Value>(
  create: (argument: Argument) => Observable<Value>,
): (argument: Argument) => Observable<Value> {
  const streams = new Map<Argument, Observable<Value>>();
  return (argument) => {
    const held = streams.get(argument);
    if (held) return held;
    const stream = create(argument);
    streams.set(argument, stream);
    return stream;
  };
}

// biome-ignore lint/suspicious/noExplicitAny: stands for the state of every store
type AnyEntityState = EntityState<any, any>;
type EntityOf<State extends AnyEntityState> =
  State['entities'] extends ReadonlyMap<infer _Id, infer Entity> ? Entity : never;

function changeEntities<State extends AnyEntityState>(
  // biome-ignore lint/suspicious/noExplicitAny: the callers above know what their entities are
  change: (entities: Map<PropertyKey, any>, store: StoreFacts) => void,
): Change<State> {
  return (state, store) => {
    const entities = new Map(state.entities);
    change(entities, store);
    return { ...state, entities };
  };
}

const lists = new WeakMap<object, readonly unknown[]>();

function listOf<Entity>(entities: ReadonlyMap<PropertyKey, Entity>): readonly Entity[] {
  const held = lists.get(entities);
  if (held) return held as readonly Entity[];
  const list = [...entities.values()];
  lists.set(entities, list);
  return list;
}

function toList<Value>(value: Value | readonly Value[]): readonly Value[] {
  return Array.isArray(value) ? value : [value as Value];
}

function isFunction<Value>(value: unknown): value is (held: Value) => Value {
  return typeof value === 'function';
}
