import { execFileSync } from 'node:child_process';
import { dayLabel } from './day-label';

it.each([
  ['2030-03-10', 'I dag'],
  ['2030-03-09T23:30:00Z', 'I går'],
  ['2030-03-03', '3. marts'],
  ['2029-03-10', '10. marts'],
])('calls %s "%s"', (date, label) => {
  expect(dayLabel(date, new Date('2030-03-10T12:00:00Z'))).toBe(label);
});

it('knows yesterday also in the night after the clocks were changed', () => {
  // A process reads its time zone once, at its start.
  const script = `const { dayLabel } = require('./day-label.ts');
    console.log(dayLabel('2030-03-30', new Date('2030-03-31T23:30Z')), dayLabel('2030-10-27', new Date('2030-10-28T00:30Z')));`;
  const written = execFileSync(process.execPath, ['--import', 'tsx', '--eval', script], {
    cwd: __dirname,
    env: { ...process.env, TZ: 'Europe/Copenhagen' },
    encoding: 'utf8',
  });
  expect(written).toBe('I går I går\n');
});
