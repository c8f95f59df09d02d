import type { AutocompleteGroup } from '@/domain/shared-utils/to-search-autocomplete-groups';
import { toSearchedText } from '@/domain/shared-utils/to-searched-text';
import { findMatches } from './find-matches';

/** The text that was searched for last. */
export type SearchedText = { text: string; hasFailed: boolean };
/** With “partial”, more was found than can be chosen. */
export type SuggestionState = 'shown' | 'searching' | 'failed' | 'empty' | 'partial';

/** Whether the suggestions are those for the text, not for one of a moment ago. */
export function isAnswered(text: string, last: SearchedText | undefined): boolean {
  return last?.text === text && !last.hasFailed;
}

/** Until the suggestions for a text come, those of a moment ago stay as far as they fit it. */
export function fittingSuggestions(
  groups: readonly AutocompleteGroup[],
  text: string,
  last: SearchedText | undefined,
): readonly AutocompleteGroup[] {
  if (isAnswered(text, last)) return groups;
  const fits = (value: string) => findMatches(value, text).some(({ isMatch }) => isMatch);
  return groups
    .map((group) => ({ ...group, items: group.items.filter(({ value }) => fits(value)) }))
    .filter(({ items }) => items.length > 0);
}

/** What stands where the suggestions for a text belong, or above them. */
export function suggestionState(
  text: string,
  last: SearchedText | undefined,
  count: number,
): SuggestionState {
  if (!toSearchedText(text)) return 'shown';
  if (last?.text !== text) return count > 0 ? 'shown' : 'searching';
  if (last.hasFailed) return 'failed';
  return count > 0 ? 'shown' : 'empty';
}
