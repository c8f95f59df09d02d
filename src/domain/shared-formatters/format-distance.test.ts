import { formatDistance } from './format-distance';
import { formatTravelTime } from './format-travel-time';

it.each([
  [undefined, '-'],
  [0, '-'],
  [-5, '-'],
  [Number.NaN, '-'],
  [999, '999 m'],
  [999.7, '1 km'],
  [1000, '1 km'],
  [1234, '1,23 km'],
])('writes a distance of %s metres', (meters, text) => {
  expect(formatDistance(meters)).toBe(text);
});

it('rounds a distance as the caller asks', () => {
  expect(formatDistance(1260, { km: { maximumFractionDigits: 1 } })).toBe('1,3 km');
});

it.each([
  [Number.NaN, '-'],
  [0, '-'],
  [59, '0m'],
  [60, '1m'],
  [3600, '1t 0m'],
  [5400, '1t 30m'],
])('writes a journey of %s seconds', (seconds, text) => {
  expect(formatTravelTime(seconds)).toBe(text);
});
