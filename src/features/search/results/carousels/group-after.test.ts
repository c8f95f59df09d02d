import { groupAfter } from './group-after';

it.each([
  ['highlighted homes', { start: 5, divisor: 10 }, { 5: ['a'], 15: ['b'], 25: ['c'] }],
  ['homes that come soon', { start: 10, divisor: 10 }, { 10: ['a'], 20: ['b'], 30: ['c'] }],
])('puts each group of %s after its own card', (_homes, slots, expected) => {
  const groups = [['a'], ['b'], ['c']];
  const placed = Array.from({ length: 48 }, (_, index) => [index + 1, groupAfter(groups, index, slots)]);
  expect(Object.fromEntries(placed.filter(([, group]) => group))).toEqual(expected);
});
