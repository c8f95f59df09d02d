/** What a list shows: that it is being looked for, that this failed, that there is nothing, or its rows. */
export type ListState = 'searching' | 'failed' | 'empty' | 'shown';

type Progress = {
  /** Of the rows that are there. */
  count: number;
  isLoading: boolean;
  hasFailed: boolean;
  /** The rows are those of another place, while the ones asked for are still on their way or failed to come. */
  isElsewhere?: boolean;
};

/** Rows that are there outlast a failure and a further search. */
export function listState({ count, isLoading, hasFailed, isElsewhere = false }: Progress): ListState {
  if (count > 0 && !isElsewhere) return 'shown';
  if (isLoading) return 'searching';
  if (hasFailed) return 'failed';
  // Other places' rows leave only when a search has ended, so one is about to start.
  return isElsewhere ? 'searching' : 'empty';
}
