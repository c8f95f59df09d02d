import type { SearchFilters, SearchLocationsFilters } from '@/domain/search/search-filters';
import { TAG_TYPES_MAP } from '@/domain/shared-constants/search/tag-types';
import { toURLSafe } from '@/domain/shared-formatters/to-url-safe';

export const LOCATION_FIELDS = [
  'provinces',
  'municipalities',
  'cities',
  'zipCodes',
  'roads',
  'places',
  'customAreas',
] as const satisfies readonly (keyof SearchLocationsFilters)[];

/** What shows as a tag: chosen places, and areas on the map. */
const TAGGED_FIELDS = [
  ...LOCATION_FIELDS,
  'radius',
  'polygon',
  'travelTime',
] as const satisfies readonly (keyof SearchFilters)[];

export type TaggedField = (typeof TAGGED_FIELDS)[number];

/** A tag names its group by the word of the web address ("omraade"), a suggestion by its label ("Område"). */
export function toTaggedField(groupName: string): TaggedField | undefined {
  const field = Object.entries(TAG_TYPES_MAP).find(([word]) => word === toURLSafe(groupName))?.[1];
  return TAGGED_FIELDS.find((known) => known === field);
}
