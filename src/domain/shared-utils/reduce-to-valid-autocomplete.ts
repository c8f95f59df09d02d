import { toURLSafe } from '@/domain/shared-formatters/to-url-safe';
import type { SearchTag } from './search-tag';
import type { AutocompleteGroup } from './to-search-autocomplete-groups';

/** These are searched with others of their own kind only. */
const AREAS: readonly string[] = ['kommune', 'by', 'sted', 'omraade'];
const ROADS_AND_ADDRESSES: readonly string[] = ['vej', 'postnummer', 'adresse'];

/** Leaves out what is chosen already and what can't be searched together with it. */
export function reduceToValidAutocomplete(
  groups: AutocompleteGroup[] = [],
  tags: readonly SearchTag[] = [],
): AutocompleteGroup[] {
  const [firstTag] = tags;
  if (!firstTag) return groups;

  const unchosen = groups
    .map((group) => ({
      ...group,
      items: group.items.filter(({ value }) => !isChosenPlace(tags, group.name, value)),
    }))
    .filter(({ items }) => items.length > 0);

  const allowed = allowedGroups(firstTag, tags);
  return allowed ? unchosen.filter(({ name }) => allowed.includes(toURLSafe(name))) : unchosen;
}

export function isChosenPlace(tags: readonly SearchTag[], groupName: string, itemName: string): boolean {
  const key = toKey(groupName, itemName);
  return tags.some((tag) => toKey(tag.groupName, tag.itemName) === key);
}

function allowedGroups(firstTag: SearchTag, tags: readonly SearchTag[]): readonly string[] | undefined {
  if (AREAS.includes(firstTag.groupName)) return [firstTag.groupName, 'adresse'];
  const hasRoad = tags.some(({ groupName }) => ROADS_AND_ADDRESSES.includes(groupName));
  return hasRoad ? ROADS_AND_ADDRESSES : undefined;
}

function toKey(groupName: string, itemName: string): string {
  // Of a suggested range of zip codes, such as "1050-1473 København K", only the first one becomes a tag.
  const name = itemName.replace(/^(\d{4})-\d{4} /, '$1 ');
  return `${toURLSafe(groupName)}/${toURLSafe(name)}`;
}
