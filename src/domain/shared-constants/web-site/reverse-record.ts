/** Swaps keys and values; of two equal values the later one wins. */
export function reverseRecord(record: Record<string, string>): Record<string, string> {
  return Object.fromEntries(Object.entries(record).map(([key, value]) => [value, key]));
}
