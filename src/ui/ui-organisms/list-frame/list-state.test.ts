import { listState } from './list-state';

const rest = { count: 0, isLoading: false, hasFailed: false };

it.each([
  ['shown', 'rows that are there', { count: 3 }],
  ['shown', 'them while more are looked for', { count: 3, isLoading: true }],
  ['shown', 'them when no more could be had', { count: 3, hasFailed: true }],
  ['searching', 'a first search', { isLoading: true }],
  ['searching', 'another try after a failure', { isLoading: true, hasFailed: true }],
  ['searching', 'rows of another place', { count: 3, isLoading: true, isElsewhere: true }],
  ['searching', 'the moment before the search for another place', { count: 3, isElsewhere: true }],
  [
    'failed',
    'rows of another place when these could not be had',
    { count: 3, hasFailed: true, isElsewhere: true },
  ],
  ['failed', 'nothing for want of an answer', { hasFailed: true }],
  ['empty', 'nothing at all', {}],
])('is "%s" for %s', (state, _case, progress) => {
  expect(listState({ ...rest, ...progress })).toBe(state);
});
