import { countScreensBehind } from './count-screens-behind';

const stack = (...names: string[]) => ({ type: 'stack', routes: names.map((name) => ({ name })) });
const tabs = (index: number) => ({
  type: 'tab',
  index,
  routes: [
    { name: 'search', state: stack('SearchIndex', 'SearchResults') },
    { name: 'favorites' },
    { name: 'More', state: stack('More/index', 'MoreConsent') },
  ],
});

it.each([
  ['the first screen', stack('SearchIndex'), 0],
  ['the results', tabs(0), 1],
  ['another tab', tabs(1), 2],
  ['a page inside another tab', tabs(2), 3],
  [
    'a home above the results',
    { type: 'stack', routes: [{ name: 'tabs', state: tabs(0) }, { name: 'address' }] },
    2,
  ],
])('counts the steps back from %s', (_, state, count) => {
  expect(countScreensBehind(state)).toBe(count);
});
