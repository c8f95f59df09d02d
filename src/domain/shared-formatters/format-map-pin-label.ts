import { formatNumber } from './format-number';

/** `count` is how many homes the pin stands for, `amount` their price in kroner. */
export function formatMapPinLabel({ amount, count }: { amount?: number | null; count: number }): string {
  if (count > 1) return `${count}\u00A0boliger`;
  const price = amount ?? 0;
  if (price <= 9999) return `${formatNumber(price)}\u00A0kr.`;
  return price <= 999_999
    ? `${inHundredths(price / 1000)}\u00A0tkr.`
    : `${inHundredths(price / 1_000_000)}\u00A0mio.`;
}

function inHundredths(price: number) {
  return formatNumber(price, undefined, { maximumFractionDigits: 2 });
}
