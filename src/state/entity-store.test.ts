import { combineLatest, map, Subject, withLatestFrom } from 'rxjs';
import {
  addEntities,
  createStore,
  deleteEntities,
  reset,
  selectorFamily,
  setActiveId,
  setEntities,
  setProp,
  setProps,
  upsertEntities,
} from './entity-store';

type Home = { homeID: string; price?: number; town?: string };

const createSearch = () =>
  createStore({ name: 'search', initialState: { filters: 'all', count: 0, drawing: '' } });
const createHomes = () =>
  createStore<{ isLoading: boolean }, Home>({
    name: 'homes',
    initialState: { isLoading: false },
    idKey: 'homeID',
  });

it('ends every subscriber on the newest value when another one writes while it is told', () => {
  const store = createSearch();
  const heard: number[] = [];
  store
    .select(({ filters }) => filters)
    .subscribe((filters) => store.update(setProp('count', filters.length)));
  store.select(({ count }) => count).subscribe((count) => heard.push(count));

  store.update(setProp('filters', 'villa'));

  expect(heard).toEqual([3, 5]);
});

it('returns from the outermost update only after all follow-up changes have been told', () => {
  const store = createSearch();
  const recorded: string[] = [];
  store.select(({ drawing }) => drawing).subscribe((drawing) => recorded.push(drawing));
  store
    .select(({ filters }) => filters)
    .subscribe((filters) => {
      if (filters === 'drawn') store.update(setProps({ drawing: 'polygon' }));
    });

  store.update(setProp('filters', 'drawn'));

  expect(recorded).toEqual(['', 'polygon']);
});

it('lets a subscriber answer the first value that it hears', () => {
  const store = createSearch();
  const heard: number[] = [];
  store
    .select(({ count }) => count)
    .subscribe((count) => {
      heard.push(count);
      if (count < 3) store.update(setProp('count', count + 1));
    });
  expect(heard).toEqual([0, 1, 2, 3]);
});

it('goes on telling the others after a subscriber has thrown', () => {
  jest.useFakeTimers();
  const store = createSearch();
  const heard: number[] = [];
  store
    .select(({ count }) => count)
    .subscribe((count) => {
      if (count === 1) throw new Error('broken screen');
    });
  store.select(({ count }) => count).subscribe((count) => heard.push(count));

  store.update(setProp('count', 1));
  store.update(setProp('count', 2));

  expect(heard).toEqual([0, 1, 2]);
  expect(() => jest.runAllTimers()).toThrow('broken screen');
  jest.useRealTimers();
});

it('gives the current value on subscribing, then only changes', () => {
  const store = createSearch();
  store.update(setProp('count', 4));
  const heard: number[] = [];
  const subscription = store.select(({ count }) => count).subscribe((count) => heard.push(count));
  store.update(setProp('filters', 'villa'), setProp('count', 4));
  store.update(setProp('count', 5), setProp('count', 6));
  subscription.unsubscribe();
  store.update(setProp('count', 7));
  expect(heard).toEqual([4, 6]);
});

it('never mixes old and new properties that are selected together', () => {
  const store = createSearch();
  const together: string[] = [];
  const apart: string[] = [];
  store.selectProps('filters', 'count').subscribe(({ filters, count }) => together.push(filters + count));
  combineLatest([store.select((state) => state.filters), store.select((state) => state.count)])
    .pipe(map(([filters, count]) => filters + count))
    .subscribe((pair) => apart.push(pair));

  store.update(setProps({ filters: 'villa', count: 9 }));

  expect(together).toEqual(['all0', 'villa9']);
  expect(apart).toContain('villa0');
});

it('keeps entities in the order of their arrival, whole or merged', () => {
  const store = createHomes();
  store.update(setEntities([{ homeID: 'a', price: 1, town: 'Aarhus' }, { homeID: 'b' }]), setActiveId('a'));
  store.update(upsertEntities({ homeID: 'a', price: 2 }), addEntities([{ homeID: 'c' }, { homeID: 'b' }]));

  const lists: (readonly Home[])[] = [];
  store.entities$.subscribe((homes) => lists.push(homes));
  store.update(setProp('isLoading', true));

  expect(lists).toEqual([[{ homeID: 'a', price: 2, town: 'Aarhus' }, { homeID: 'b' }, { homeID: 'c' }]]);

  const active: (Home | undefined)[] = [];
  store.active$.subscribe((home) => active.push(home));
  store.update(deleteEntities('a'));
  expect(active.map((home) => home?.homeID)).toEqual(['a', undefined]);

  store.update(reset());
  expect([store.getCount(), store.value.isLoading, store.value.activeId]).toEqual([0, false, undefined]);
});

it('can be read by a stream that writes what it reads without running for ever', () => {
  const store = createHomes();
  const write = jest.fn(() => store.update(setProp('isLoading', (isLoading) => !isLoading)));
  store.entities$.pipe(map((homes) => homes.map((home) => home.homeID))).subscribe(write);
  store.update(addEntities({ homeID: 'a' }));
  expect(write).toHaveBeenCalledTimes(2);
});

it('hands a command the newest state', () => {
  const store = createSearch();
  const save$ = new Subject<void>();
  const saved: number[] = [];
  save$.pipe(withLatestFrom(store.select(({ count }) => count))).subscribe(([, count]) => saved.push(count));
  store.update(setProp('count', (count) => count + 1));
  save$.next();
  expect(saved).toEqual([1]);
});

it('gives the same stream for the same argument', () => {
  const store = createHomes();
  const selectHome = selectorFamily((id: string) => store.select(({ entities }) => entities.get(id)));
  expect(selectHome('a')).toBe(selectHome('a'));
  expect(selectHome('a')).not.toBe(selectHome('b'));
});
