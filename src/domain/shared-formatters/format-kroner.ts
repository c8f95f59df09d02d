import { formatNumber } from './format-number';

/** "2.495.000 kr.", to the krone, also where the amount comes out of a calculation. */
export function formatKroner(amount: number, unit = 'kr.'): string {
  return `${formatNumber(amount, undefined, { maximumFractionDigits: 0 })} ${unit}`;
}
