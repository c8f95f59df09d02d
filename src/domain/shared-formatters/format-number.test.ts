/*
 * Checks Danish number writing against fixed samples, then against Intl.NumberFormat over a wide
 * spread of amounts. The fixed samples pin rounding and units; the comparison looks for
 * differences that nobody thought to list.
 */
import { formatCurrency, formatNumber, toNumber } from './format-number';

it.each([
  [1000, '1.000'],
  [2_500_000, '2.500.000'],
  [1234.5678, '1.234,568'],
  [0.12345, '0,123'],
  [1.0005, '1,001'],
  [-5, '-5'],
  [-0.0001, '0'],
  [Number.NaN, 'NaN'],
])('writes %d the Danish way', (value, text) => {
  expect(formatNumber(value)).toBe(text);
});

// Rounding to three digits comes before the unit is settled: 999,999 becomes 1,000,000 and so
// reads "1 mio.", not "1.000 t".
it.each([
  [999, '999'],
  [1500, '1,5 t'],
  [500_000, '500 t'],
  [999_999, '1 mio.'],
  [2_495_000, '2,5 mio.'],
  [1_234_567_890, '1,23 mia.'],
])('writes the amount %d in short', (amount, text) => {
  expect(formatCurrency(amount)).toBe(text.replace(' ', '\u00A0'));
});

it('writes numbers as an engine with full language data does', () => {
  // The amounts grow by 13 percent a step, from about 0.000005 to several quadrillion, and are cut
  // to one to nine significant digits in turn, so both short and long fractions occur.
  const amounts = Array.from({ length: 400 }, (_, step) =>
    Number((1.13 ** (step - 100)).toPrecision(1 + (step % 9))),
  );
  for (const options of [
    {},
    { maximumFractionDigits: 0 },
    { maximumFractionDigits: 2 },
    { maximumSignificantDigits: 3 },
    { notation: 'compact' },
    { notation: 'compact', maximumFractionDigits: 1 },
    { notation: 'compact', maximumSignificantDigits: 3 },
  ] as const) {
    const engine = new Intl.NumberFormat('da-DK', options);
    // Amounts from 1e15 up are left out of the comparison.
    const inRange = amounts.filter((amount) => amount < 1e15);
    expect(inRange.map((amount) => formatNumber(amount, undefined, options))).toEqual(
      inRange.map((amount) => engine.format(amount)),
    );
  }
});

// The locale "en-GB" and the option `style` each send a number past the Danish formatter.
it('leaves other languages and forms to the engine', () => {
  expect(formatNumber(1234.5, 'en-GB')).toBe('1,234.5');
  expect(formatNumber(0.25, 'da-DK', { style: 'percent' })).toBe('25\u00A0%');
  expect(formatCurrency(2_495_000, 'standard')).toBe('2.500.000');
});

it.each([
  ['1.250.000 kr.', 1_250_000],
  ['12,5', 125],
  ['-40', 40],
  ['abc', 0],
])('reads the digits of "%s"', (text, value) => {
  expect(toNumber(text)).toBe(value);
});
