import { FILTER_GROUPS_TRANSLATIONS } from './filter-groups';

type Suggestion = { name: string; caseID?: string; addressID?: string; count?: number };

/** Suggestions as a list with headings. */
export function toSearchList(groups: { readonly [group: string]: readonly Suggestion[] | undefined }) {
  return Object.entries(FILTER_GROUPS_TRANSLATIONS).flatMap(([group, label]) => {
    const suggestions = groups[group];
    if (!suggestions?.length) return [];
    const items = suggestions.map(({ name, caseID, count, addressID }) => ({
      name,
      title: name,
      caseID,
      count,
      addressID,
      group,
    }));
    return { label, items };
  });
}
