import { type DanishNumberOptions, formatDanishNumber } from './danish-number';

const DANISH = 'da-DK';

export function formatNumber(value: number, locale = DANISH, options: Intl.NumberFormatOptions = {}): string {
  return locale === DANISH && isDanishNumberOptions(options)
    ? formatDanishNumber(value, options)
    : new Intl.NumberFormat(locale, options).format(value);
}

/** Three significant digits, in short: "2,5 mio.". The caller adds the currency. */
export function formatCurrency(amount: number, notation: 'compact' | 'standard' = 'compact'): string {
  return formatNumber(amount, DANISH, { maximumSignificantDigits: 3, notation });
}

/** The whole number that a text's digits make, whatever stands between them. */
export function toNumber(text: string): number {
  return Number(text.replace(/[^0-9]/g, ''));
}

function isDanishNumberOptions(options: Intl.NumberFormatOptions): options is DanishNumberOptions {
  const { notation = 'standard', maximumFractionDigits, maximumSignificantDigits, ...others } = options;
  return (notation === 'standard' || notation === 'compact') && Object.keys(others).length === 0;
}
