import { BehaviorSubject, distinctUntilChanged, map } from 'rxjs';
import { createStore, setProp } from '../src/state/entity-store';

/** Updates per second of our store beside a plain behaviour subject with the same ten selectors. */
const UPDATES = 300_000;
const ROUNDS = 7;
const GOAL_COST = 1.5;

type State = { count: number; slices: readonly object[] };
const initialState: State = { count: 0, slices: Array.from({ length: 9 }, () => ({})) };
const SELECTORS: readonly ((state: State) => unknown)[] = [
  ({ count }) => count,
  ...initialState.slices.map(
    (_, index) =>
      ({ slices }: State) =>
        slices[index],
  ),
];

function runStore() {
  const store = createStore({ name: 'bench', initialState });
  for (const selector of SELECTORS) store.select(selector).subscribe();
  return secondsOf(() => {
    for (let count = 1; count <= UPDATES; count++) store.update(setProp('count', count));
  });
}

function runSubject() {
  const state$ = new BehaviorSubject(initialState);
  for (const selector of SELECTORS) state$.pipe(map(selector), distinctUntilChanged()).subscribe();
  return secondsOf(() => {
    for (let count = 1; count <= UPDATES; count++) state$.next({ ...state$.value, count });
  });
}

function secondsOf(work: () => void) {
  const start = performance.now();
  work();
  return (performance.now() - start) / 1000;
}

function median(values: number[]) {
  return values.sort((one, other) => one - other)[Math.floor(values.length / 2)] ?? Number.NaN;
}

runStore();
runSubject();
const rounds = Array.from({ length: ROUNDS }, () => [runStore(), runSubject()] as const);
const store = median(rounds.map(([seconds]) => seconds));
const subject = median(rounds.map(([, seconds]) => seconds));
console.log(`store            ${Math.round(UPDATES / store).toLocaleString('en')} updates per second`);
console.log(`behaviour subject ${Math.round(UPDATES / subject).toLocaleString('en')} updates per second`);
console.log(`cost              ${(store / subject).toFixed(2)} times, goal: under ${GOAL_COST}`);
