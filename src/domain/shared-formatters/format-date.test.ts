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

it.each([
  [new Date('2024-06-30T22:30Z'), '01/07 00:30'],
  ['2024-12-31T23:30:00Z', '01/01 00:30'],
  ['2024-03-31T00:59:59Z', '31/03 01:59'],
  ['2024-03-31T01:00:00Z', '31/03 03:00'],
  ['2024-10-27T00:59:59.000+00:00', '27/10 02:59'],
  ['2024-10-27T01:00:00Z', '27/10 02:00'],
  ['2024-03-01', '01/03 00:00'],
  ['2024-07-01T13:00:00', '01/07 13:00'],
])('writes Danish time for %s, also where the engine knows no time zones', (date, text) => {
  const engine = jest.spyOn(Intl, 'DateTimeFormat').mockImplementation(() => {
    throw new RangeError('Invalid timeZoneName');
  });
  expect(formatUTCDate(date, 'dd/MM HH:mm')).toBe(text);
  engine.mockRestore();
});

it('writes nothing for a date that is none', () => {
  expect(formatDate('', 'yyyy')).toBe('');
});
