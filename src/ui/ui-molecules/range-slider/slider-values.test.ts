import { chooseThumb, keyStep, type Pair, placeThumb, type Thumb } from './slider-values';

it.each<[Thumb, number, Pair, boolean, Pair]>([
  ['low', 13, [0, 100], false, [10, 100]],
  ['high', 1000, [0, 50], false, [0, 100]],
  ['low', 80, [0, 50], false, [40, 50]],
  ['low', 80, [0, 50], true, [50, 50]],
  ['high', -20, [30, 50], false, [30, 40]],
])(
  'puts the %s thumb, wanted at %d, beside the other of %j (may meet: %s): %j',
  (thumb, wanted, pair, allowOverlap, expected) => {
    expect(placeThumb(thumb, wanted, pair, { range: [0, 100], step: 10, allowOverlap })).toEqual(expected);
  },
);

it.each<[number, boolean, Pair, Thumb]>([
  [20, true, [10, 90], 'low'],
  [60, false, [10, 90], 'high'],
  // Both at the end: only the lower one can go back.
  [100, false, [100, 100], 'low'],
  [50, true, [50, 50], 'high'],
  // They cover each other up to 4 apart.
  [49, true, [50, 51], 'high'],
  [49, true, [50, 55], 'low'],
  // From further away, the nearer one comes to the finger.
  [20, true, [50, 51], 'low'],
  [20, true, [50, 50], 'low'],
])('takes a drag from %d (to the right: %s) over %j for the %s thumb', (from, isToRight, pair, thumb) => {
  expect(chooseThumb(from, isToRight, pair, 4)).toBe(thumb);
});

it('goes by keys from end to end in about a hundred presses', () => {
  expect(keyStep({ range: [0, 25_000_000], step: 10_000, allowOverlap: false })).toBe(250_000);
  expect(keyStep({ range: [0, 6], step: 1, allowOverlap: true })).toBe(1);
});
