import type { SearchFilters } from '@/domain/search/search-filters';
import { TAG_TYPES_MAP } from '@/domain/shared-constants/search/tag-types';
import { formatZipCode } from '@/domain/shared-formatters/format-location';
import type { SearchTag } from './search-tag';
import type { TaggedField } from './tagged-fields';

/** The chosen places and areas, in the order in which the filters were first set. */
export function toSearchTags(filters: Partial<SearchFilters>): SearchTag[] {
  const tags = Object.keys(filters)
    .filter(isTagged)
    .flatMap((field) =>
      ITEM_NAMES[field](filters).map((itemName) => ({ groupName: TAG_TYPES_MAP[field], itemName })),
    );
  // The area within a travel time is searched as a polygon, which the user never drew.
  const travelTime = tags.filter(({ groupName }) => groupName === TAG_TYPES_MAP.travelTime);
  const hasPolygon = tags.some(({ groupName }) => groupName === TAG_TYPES_MAP.polygon);
  return travelTime.length > 0 && hasPolygon ? travelTime : tags;
}

const ITEM_NAMES: Record<TaggedField, (filters: Partial<SearchFilters>) => string[]> = {
  provinces: ({ provinces }) => provinces ?? [],
  municipalities: ({ municipalities }) => toNames(municipalities),
  cities: ({ cities }) => toNames(cities),
  // Two roads of one zip code each bring it along.
  zipCodes: ({ zipCodes }) => [...new Set(zipCodes?.map(formatZipCode))],
  roads: ({ roads }) => roads ?? [],
  places: ({ places }) => toNames(places),
  customAreas: ({ customAreas }) => toNames(customAreas),
  radius: ({ radius }) => (radius ? ['Radius søgning'] : []),
  polygon: ({ polygon }) => (polygon ? ['Tegnet område'] : []),
  travelTime: ({ travelTime }) => (travelTime ? ['Rejsetid'] : []),
};

function isTagged(field: string): field is TaggedField {
  return Object.hasOwn(ITEM_NAMES, field);
}

function toNames(places: { name: string }[] = []): string[] {
  return places.map(({ name }) => name);
}
