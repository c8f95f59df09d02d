import { execFileSync } from 'node:child_process';
import { formatDate, formatUTCDate } from './format-date';

it.each([
  ['dd-MM-yy', '01-03-24'],
  ['yyyy-MM-dd', '2024-03-01'],
  ['d. MMMM', '1. marts'],
])('writes a date as %s', (pattern, text) => {
  expect(formatDate(new Date(2024, 2, 1), pattern)).toBe(text);
});

it('keeps the day of a sale in a time zone west of Greenwich', () => {
  // A process reads its time zone once, at its start.
  const script = `process.stdout.write(require('./format-date.ts').formatDate('2024-03-01', 'dd-MM-yyyy'))`;
  const written = execFileSync(process.execPath, ['--import', 'tsx', '--eval', script], {
    cwd: __dirname,
    env: { ...process.env, TZ: 'America/Nuuk' },
    encoding: 'utf8',
  });
  expect(written).toBe('01-03-2024');
});

it('writes Danish time wherever it runs', () => {
  expect(formatUTCDate(new Date('2024-06-30T22:30Z'), 'd/M HH:mm')).toBe('1/7 00:30');
  expect(formatUTCDate('2024-03-01', 'dd-MM-yyyy HH:mm')).toBe('01-03-2024 00:00');
});

it('writes nothing for a date that is none', () => {
  expect(formatDate('', 'yyyy')).toBe('');
});
