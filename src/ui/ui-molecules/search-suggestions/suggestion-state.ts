/** The text that was searched for last. */
export type SearchedText = { text: string; hasFailed: boolean };
export type SuggestionState = 'shown' | 'searching' | 'failed' | 'empty';

/** What stands where the suggestions for a text belong. Those of a moment ago stay until the next ones come. */
export function suggestionState(
  text: string,
  last: SearchedText | undefined,
  count: number,
): SuggestionState {
  // A single letter is not searched for.
  if (text.length < 2) return 'shown';
  if (last?.text !== text) return count > 0 ? 'shown' : 'searching';
  if (last.hasFailed) return 'failed';
  return count > 0 ? 'shown' : 'empty';
}
