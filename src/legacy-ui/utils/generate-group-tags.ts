/*
 * Makes tags from the places in the search filters, in the order of `FILTER_GROUPS` and not of the
 * object. Address types are left out. Sets and arrays both work, and so do plain names and records
 * with a name.
 */
import { FILTER_GROUPS } from './filter-groups';

type Place = string | { name: string };
type PlaceGroups = { readonly [group in (typeof FILTER_GROUPS)[number]]?: Iterable<Place> | null };
type GroupTag = { filterKey: string; type: 'regular'; label: string };

/** One tag for each chosen place, or a single one that counts the others: "Odense + 1". */
export function generateGroupTags(filters: PlaceGroups | null | undefined, collapse: boolean): GroupTag[] {
  if (!filters) return [];
  const tags = FILTER_GROUPS.filter((filterKey) => filterKey !== 'addressTypes').flatMap((filterKey) =>
    [...(filters[filterKey] ?? [])].map(
      (place): GroupTag => ({
        filterKey,
        type: 'regular',
        label: typeof place === 'string' ? place : place.name,
      }),
    ),
  );
  // `first` and `last` are the same object when there is one tag, which then stays as it is. Fyn,
  // Odense and Vejle fold into "Fyn + 2" with the filter key of the last.
  const [first] = tags;
  const last = tags.at(-1);
  if (!collapse || !first || !last || first === last) return tags;
  return [{ ...last, label: `${first.label} + ${tags.length - 1}` }];
}
