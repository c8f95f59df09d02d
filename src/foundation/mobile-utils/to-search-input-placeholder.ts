import type { SearchFilters } from '@/domain/search/search-filters';

const GROUPS = [
  // Before the municipality that it brings along.
  ['places', 'sted'],
  ['provinces', 'landsdel'],
  ['municipalities', 'kommune'],
  ['cities', 'by'],
  ['zipCodes', 'postnummer'],
  ['customAreas', 'område'],
] as const;

/** Invites to add one more place of the kind that was chosen first. A road stands there with its zip code. */
export function toSearchInputPlaceholder(filters: Partial<SearchFilters>, fallback = 'Søg'): string {
  const chosen = !filters.roads?.length && GROUPS.find(([filter]) => filters[filter]?.length);
  return chosen ? `Tilføj ${chosen[1]}` : fallback;
}
