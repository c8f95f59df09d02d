import { suggestionState } from './suggestion-state';

const done = { text: 'aarh', hasFailed: false };

it.each([
  ['searching', 'aarh', { ...done, text: 'aar' }, 0],
  ['searching', 'aarh', undefined, 0],
  ['shown', 'aarh', { text: 'aar', hasFailed: true }, 2],
  ['shown', 'aarh', done, 2],
  ['empty', 'aarh', done, 0],
  ['failed', 'aarh', { ...done, hasFailed: true }, 2],
  ['shown', 'a', done, 0],
] as const)('says "%s"', (expected, text, last, count) => {
  expect(suggestionState(text, last, count)).toBe(expected);
});
