import { FILTER_GROUPS_TRANSLATIONS } from './filter-groups';

/** What the first group that holds something is called, in lower case. */
export function searchGroupName(groups: Record<string, unknown>): string | undefined {
  const group = Object.keys(groups).find((key) => !isEmpty(groups[key]));
  return group && FILTER_GROUPS_TRANSLATIONS[group]?.toLowerCase();
}

function isEmpty(value: unknown) {
  if (value instanceof Set) return value.size === 0;
  return Array.isArray(value) ? value.length === 0 : !value;
}
