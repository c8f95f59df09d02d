import { formatNumber } from '@/domain/shared-formatters/format-number';
import { readFinished, readNumber, unfinishedEnd } from './read-number';

it.each([
  ['1500000', '1.500.000', 1_500_000],
  ['1 500 000', '1.500.000', 1_500_000],
  ['1,5', '1,5', 1],
  ['1,5 mio.', '1.500.000', 1_500_000],
  ['2,295mio', '2.295.000', 2_295_000],
  ['2 Mio', '2.000.000', 2_000_000],
  ['1500,75 kr.', '1.500', 1500],
  ['110 m²', '110', 110],
  ['m', '0', 0],
])('takes "%s" as it is typed for %s', (typed, shown, number) => {
  let text = '';
  for (const key of typed) text = formatNumber(readNumber(text + key)) + unfinishedEnd(text + key);
  expect([text, readNumber(text)]).toEqual([shown, number]);
});

it.each(['4.500.000,00 kr.', '4.500.000,-', 'kr. 4.500.000', '4,500,000', '4,5 mio. kr.'])(
  'takes "%s", put in at once, for 4,5 million',
  (text) => expect(readNumber(text)).toBe(4_500_000),
);

it.each([
  ['2,8', 25_000_000, 2_800_000],
  ['2,8 mio.', 25_000_000, 2_800_000],
  ['1.500,75', 25_000_000, 1500],
  ['79,5', 500, 79],
])('takes a finished "%s" of at most %d for %d', (text, max, number) => {
  expect(readFinished(text, [0, max])).toBe(number);
});
