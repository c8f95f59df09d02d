const MAX_LENGTH = 99;

/** The analytics service takes no longer values. */
export function cut(value?: string | number | null): string {
  return String(value ?? '').slice(0, MAX_LENGTH);
}
