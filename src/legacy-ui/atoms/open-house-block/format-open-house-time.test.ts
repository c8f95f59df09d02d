import { formatOpenHouseTime } from './format-open-house-time';

// Without a time zone, it is the time of wherever the test runs.
const START = '2088-06-21T13:30:00';

it.each<[string | undefined, number | undefined, string]>([
  [START, 60, 'D. 21-06-88 kl. 13:30 - 14:30'],
  [START, 0, 'D. 21-06-88 kl. 13:30'],
  [START, undefined, 'D. 21-06-88 kl. 13:30'],
  ['2088-06-21T23:30:00', 45, 'D. 21-06-88 kl. 23:30 - 00:15'],
  [undefined, 60, ''],
])('tells when an open house at %s of %s minutes takes place', (start, minutes, text) => {
  expect(formatOpenHouseTime(start, minutes)).toBe(text);
});
