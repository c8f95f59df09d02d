export type DanishNumberOptions = {
  notation?: 'standard' | 'compact';
  maximumFractionDigits?: number;
  /** Goes before the fraction digits. */
  maximumSignificantDigits?: number;
};

/** Each a thousand times the one before it. */
const UNITS = ['', '\u00A0t', '\u00A0mio.', '\u00A0mia.', '\u00A0bio.'];

/**
 * "1.234,5", or "2,5 mio." in compact notation. The engines of iPhones know no compact notation and would write
 * the amount in full, so the digits are set here, the same on every device.
 */
export function formatDanishNumber(value: number, options: DanishNumberOptions = {}): string {
  const size = Math.abs(value);
  if (!Number.isFinite(size)) return String(size);

  const unit = options.notation === 'compact' ? findUnit(size, options) : 0;
  const amount = round(inUnit(size, unit), options);
  const sign = value < 0 && amount > 0 ? '-' : '';
  return sign + write(amount) + UNITS[unit];
}

/** The first unit that leaves at most three digits before the comma, once rounded: 999.999 is "1 mio.". */
function findUnit(size: number, options: DanishNumberOptions) {
  const unit = UNITS.findIndex((_, candidate) => round(inUnit(size, candidate), options) < 1000);
  return unit < 0 ? UNITS.length - 1 : unit;
}

function inUnit(size: number, unit: number) {
  return movePoint(size, -3 * unit);
}

function round(amount: number, options: DanishNumberOptions) {
  const decimals = countDecimals(amount, options);
  return movePoint(Math.round(movePoint(amount, decimals)), -decimals);
}

/** Below zero when the last digit to keep stands before the comma. */
function countDecimals(amount: number, options: DanishNumberOptions) {
  const { notation, maximumFractionDigits, maximumSignificantDigits } = options;
  const afterFirstDigit = -splitExponent(amount).exponent;
  if (maximumSignificantDigits) return afterFirstDigit + maximumSignificantDigits - 1;
  return maximumFractionDigits ?? (notation === 'compact' ? Math.max(0, afterFirstDigit + 1) : 3);
}

function write(amount: number) {
  const { digits, exponent } = splitExponent(amount);
  const decimals = Math.max(0, digits.replace('.', '').length - 1 - exponent);
  const [whole = '', fraction] = amount.toFixed(decimals).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, '.');
  return fraction ? `${grouped},${fraction}` : grouped;
}

/** Moves the decimal point in the number's text: multiplied by 100, 1.005 would become 100.49999999999999. */
function movePoint(amount: number, places: number) {
  const { digits, exponent } = splitExponent(amount);
  return Number(`${digits}e${exponent + places}`);
}

function splitExponent(amount: number) {
  const [digits = '', exponent] = amount.toExponential().split('e');
  return { digits, exponent: Number(exponent) };
}
