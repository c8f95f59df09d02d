/*
 * Writes a lower and an upper bound as one Danish text, with a label where only one bound is set
 * and a fallback text where neither is. Areas and other measured values go through formatMinMax,
 * which puts the unit last. Prices go through formatPriceRange, which gets short amounts from
 * formatCurrency and merges their units where it can. The filter functions only supply their own
 * labels and fallback texts.
 */
import { formatCurrency, formatNumber } from './format-number';

/** Zero counts as no bound. */
type Bound = number | null | undefined;

/** "Min 50 m²", "Maks 100 m²" or "50-100 m²". */
export function formatMinMax(
  min: Bound,
  max: Bound,
  minLabel = 'Min',
  maxLabel = 'Maks',
  emptyText = '',
  unit = 'm²',
  format: (value: number) => string = (value) => formatNumber(value),
): string {
  // Bounds are tested for truthiness, so 50 and 0 give "Min 50 m²" and not "50-0 m²".
  if (min && max) return `${format(min)}-${format(max)} ${unit}`;
  if (min) return `${labelled(minLabel, format(min))} ${unit}`;
  if (max) return `${labelled(maxLabel, format(max))} ${unit}`;
  return emptyText;
}

export function formatAreaFilter(
  min: Bound,
  max: Bound,
  minLabel?: string,
  maxLabel?: string,
  emptyText = 'Størrelse',
  unit?: string,
  format?: (value: number) => string,
): string {
  // Arguments left undefined take the defaults of formatMinMax, so only the fallback text differs
  // here.
  return formatMinMax(min, max, minLabel, maxLabel, emptyText, unit, format);
}

/** "1,5-2,5 mio.", and in full where the bounds are of different lengths: "500.000-2.500.000". */
export function formatPriceRange(
  min: Bound,
  max: Bound,
  minLabel = 'fra',
  maxLabel = 'til',
  emptyText = '',
): string {
  if (min && max) {
    // Equal digit counts stand for equal size: 1,500,000 and 2,500,000 have seven each and give
    // "1,5-2,5 mio.", while 500,000 has six and forces both to be written in full.
    return countDigits(min) === countDigits(max)
      ? shortRange(formatCurrency(min), formatCurrency(max))
      : `${formatNumber(min)}-${formatNumber(max)}`;
  }
  if (min) return labelled(minLabel, formatCurrency(min));
  if (max) return labelled(maxLabel, formatCurrency(max));
  return emptyText;
}

export function formatPriceFilter(min: Bound, max: Bound): string {
  return formatPriceRange(min, max, 'Min', 'Maks', 'Pris');
}

export function formatRentFilter(min: Bound, max: Bound): string {
  return formatPriceRange(min, max, 'Min', 'Maks', 'Husleje');
}

export function formatDepositFilter(min: Bound, max: Bound): string {
  return formatPriceRange(min, max, 'Min', 'Maks', 'Depositum');
}

/** "fra 1990", "til 2000" or "1990 - 2000". */
export function formatYearsPeriod(
  from: Bound,
  to: Bound,
  fromLabel = 'fra',
  toLabel = 'til',
  emptyText = 'Periode',
): string {
  if (from && to) return `${from} - ${to}`;
  if (from) return labelled(fromLabel, String(from));
  if (to) return labelled(toLabel, String(to));
  return emptyText;
}

/** Names a common unit once, at the end. */
function shortRange(min: string, max: string) {
  // What is left after the number includes the space before the unit, so "2,5 mio." leaves the
  // space and "mio.". Below a thousand nothing is left, and the lower text stays whole.
  const unit = max.replace(/^[\d.,]+/, '');
  return `${min.endsWith(unit) ? min.slice(0, min.length - unit.length) : min}-${max}`;
}

function countDigits(amount: number) {
  // Decimals are dropped first, or they and their point would count as digits.
  return String(Math.floor(amount)).length;
}

function labelled(label: string, text: string) {
  // An empty label adds no leading space, which is how a lower bound of 3 rooms becomes "3
  // værelser".
  return label ? `${label} ${text}` : text;
}
