import { formatNumber } from './format-number';

/** "2.495.000 kr.", to the krone, also where the amount comes out of a calculation; "- kr." where nobody knows it. */
export function formatKroner(amount: number | undefined, unit = 'kr.'): string {
  const number = amount === undefined ? '-' : formatNumber(amount, undefined, { maximumFractionDigits: 0 });
  return `${number} ${unit}`;
}
