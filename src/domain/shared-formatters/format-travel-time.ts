/**
 * Rounds down to whole minutes, so 3,700 seconds give "1t 1m"; zero, negative or absent times give
 * "-".
 */
export function formatTravelTime(seconds: number | null | undefined): string {
  if (!seconds || seconds < 0) return '-';
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  return `${hours > 0 ? `${hours}t ` : ''}${minutes % 60}m`;
}
