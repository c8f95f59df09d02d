import type { SearchFilters } from '@/domain/search/search-filters';

/** Whether two filter records describe the same search, so that it need not run again. */
export function searchFiltersComparator(
  first: Partial<SearchFilters>,
  second: Partial<SearchFilters>,
): boolean {
  const wanted = new Map(presentFields(first));
  const given = new Map(presentFields(second));
  return (
    wanted.size === given.size &&
    [...wanted].every(([field, value]) => given.has(field) && isSameValue(value, given.get(field)))
  );
}

/** A switched-off filter and one that was never touched are the same. */
function presentFields(filters: object): [string, unknown][] {
  return Object.entries(filters).filter(([, value]) => Boolean(value));
}

function isSameValue(first: unknown, second: unknown): boolean {
  if (Array.isArray(first) && Array.isArray(second)) return holdsSameMembers(first, second);
  if (Array.isArray(first) || Array.isArray(second)) return false;
  if (!isRecord(first) || !isRecord(second)) return first === second;
  return Object.entries(first).every(([field, value]) => isSameValue(value, second[field]));
}

function holdsSameMembers(first: unknown[], second: unknown[]): boolean {
  const known = new Set(second.map(nameOrSelf));
  return first.length === second.length && first.every((member) => known.has(nameOrSelf(member)));
}

/** Places come with or without slug, depending on where they were chosen. */
function nameOrSelf(member: unknown): unknown {
  return (isRecord(member) && member.name) || member;
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}
