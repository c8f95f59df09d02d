import { fittingSuggestions, suggestionState } from './suggestion-state';

const done = { text: 'aarh', hasFailed: false };

it.each([
  ['searching', 'aarh', { ...done, text: 'aar' }, 0],
  ['searching', 'aarh', undefined, 0],
  ['shown', 'aarh', { text: 'aar', hasFailed: true }, 2],
  ['shown', 'aarh', done, 2],
  ['empty', 'aarh', done, 0],
  ['failed', 'aarh', { ...done, hasFailed: true }, 2],
  ['shown', 'a', done, 0],
  ['shown', 'a ', { ...done, text: 'a ' }, 0],
] as const)('says "%s"', (expected, text, last, count) => {
  expect(suggestionState(text, last, count)).toBe(expected);
});

it.each([
  ['a longer text', { text: 'od', hasFailed: false }, ['Odense']],
  ['the same text, after a failure', { text: 'oden', hasFailed: true }, ['Odense']],
  ['the same text', { text: 'oden', hasFailed: false }, ['Odense', 'Ødis']],
])('keeps the suggestions of a moment ago that fit %s', (_case, last, names) => {
  const groups = [
    { name: 'By', items: [{ value: 'Odense' }, { value: 'Ødis' }] },
    { name: 'Vej', items: [] },
  ];
  const items = fittingSuggestions(groups, 'oden', last).flatMap((group) => group.items);
  expect(items.map(({ value }) => value)).toEqual(names);
});
