import type { AutocompleteGroup } from './to-search-autocomplete-groups';

/** Finds a picked suggestion again. */
export function reduceAutocomplete(
  groups: readonly AutocompleteGroup[],
  groupName: string,
  itemValue: string,
): AutocompleteGroup[] {
  return groups
    .filter(({ name }) => name === groupName)
    .map((group) => ({ ...group, items: group.items.filter(({ value }) => value === itemValue) }));
}
