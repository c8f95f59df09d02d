import type { MobileSearchState, SuggestionSearch } from '../mobile-search/mobile-search-state';

/** What stands where the suggestions for a text belong. Those of a moment ago stay until the next ones come. */
export function suggestionState(
  { text, scope }: SuggestionSearch,
  last: MobileSearchState['lastSuggested'],
  count: number,
): 'shown' | 'searching' | 'failed' | 'empty' {
  // A single letter is not searched for.
  if (text.length < 2) return 'shown';
  if (last.text !== text || last.scope !== scope) return count > 0 ? 'shown' : 'searching';
  if (last.hasFailed) return 'failed';
  return count > 0 ? 'shown' : 'empty';
}
