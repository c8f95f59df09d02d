/** Whether a filter's value counts as set: 0 does, as floor 0 is the ground floor. */
export function toBoolean(value: unknown): boolean {
  if (typeof value === 'string') return value !== '' && value.toLowerCase() !== 'false';
  if (typeof value === 'number') return !Number.isNaN(value);
  return value === true;
}
