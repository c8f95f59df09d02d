import type { LocationRemoval } from './remove-from-search-locations-filters';
import type { SearchTag } from './search-tag';
import { toTaggedField } from './tagged-fields';

/** What has to be removed from the filters for this tag to go. */
export function toSearchLocationsFiltersRecord({ groupName, itemName }: SearchTag): LocationRemoval {
  const field = toTaggedField(groupName);
  return field ? { [field]: itemName } : {};
}
