import { toURLSafe } from '@/domain/shared-formatters/to-url-safe';
import type { LocationAddition } from './add-to-search-locations-filters';
import type { SearchTag } from './search-tag';
import { toTaggedField } from './tagged-fields';

/** What a pick from the suggestions adds to the filters: nothing for an address. */
export function toSearchLocationsFiltersSearchTag({
  groupName,
  itemName,
  slug,
}: SearchTag): LocationAddition {
  const field = toTaggedField(groupName);
  if (!field) return {};
  if (field !== 'places') return { [field]: { itemName, groupName, slug } };

  // Places are suggested as "Vesterbro, København kommune".
  const [place = '', municipality] = itemName.split(', ');
  const places = { itemName: place, groupName, slug };
  if (!municipality) return { places };
  const name = municipality.slice(0, -' kommune'.length);
  return { places, municipalities: { itemName: name, groupName: 'kommune', slug: toURLSafe(name) } };
}
