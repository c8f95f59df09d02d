/*
 * Checks the label on both sides of each price band's limit, and that a count above one hides the
 * price.
 */
import { formatMapPinLabel } from './format-map-pin-label';

it.each([
  [2_000_000, 3, '3 boliger'],
  [undefined, 1, '0 kr.'],
  [9999, 1, '9.999 kr.'],
  [10_000, 1, '10 tkr.'],
  [999_999, 1, '1.000 tkr.'],
  [1_000_000, 1, '1 mio.'],
  [2_450_000, 1, '2,45 mio.'],
])('labels the pin of %s kroner and %d homes', (amount, count, label) => {
  expect(formatMapPinLabel({ amount, count })).toBe(label.replace(' ', '\u00A0'));
});
