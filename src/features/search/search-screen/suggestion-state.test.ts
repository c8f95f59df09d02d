import { suggestionState } from './suggestion-state';

const asked = { text: 'aarh', scope: 'on_market' } as const;
const done = { ...asked, hasFailed: false };

it.each([
  ['searching', done, { ...done, text: 'aar' }, 0],
  ['searching', done, { ...done, scope: 'rent' }, 0],
  ['shown', done, { ...done, text: 'aar', hasFailed: true }, 2],
  ['shown', done, done, 2],
  ['empty', done, done, 0],
  ['failed', done, { ...done, hasFailed: true }, 2],
  ['shown', { ...done, text: 'a' }, done, 0],
] as const)('says "%s"', (expected, search, last, count) => {
  expect(suggestionState(search, last, count)).toBe(expected);
});
