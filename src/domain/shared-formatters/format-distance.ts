import { formatNumber } from './format-number';

type DistanceOptions = { m?: Intl.NumberFormatOptions; km?: Intl.NumberFormatOptions };

const METERS_PER_KM = 1000;

export function formatDistance(meters: number | null | undefined, options: DistanceOptions = {}): string {
  if (!meters || meters < 0) return '-';
  return Math.round(meters) < METERS_PER_KM
    ? `${formatNumber(meters, undefined, { maximumFractionDigits: 0, ...options.m })} m`
    : `${formatNumber(meters / METERS_PER_KM, undefined, { maximumFractionDigits: 2, ...options.km })} km`;
}
