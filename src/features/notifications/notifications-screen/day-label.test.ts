import { dayLabel } from './day-label';

it.each([
  ['2030-03-10', 'I dag'],
  ['2030-03-09T23:30:00Z', 'I går'],
  ['2030-03-03', '3. marts'],
  ['2029-03-10', '10. marts'],
])('calls %s "%s"', (date, label) => {
  expect(dayLabel(date, new Date('2030-03-10T12:00:00Z'))).toBe(label);
});
