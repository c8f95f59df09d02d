import type { UserSearch } from '@/domain/search/user-search';

/** One recent or saved search with its numbers of hits. */
export type UserSearchStats = UserSearch & {
  /** Hits that came on the market within the time. */
  newHits?: SearchHitCounts;
  /** Hits whose price dropped within the time. */
  priceDrop?: SearchHitCounts;
  /** The numbers are being fetched. */
  pendingStats?: boolean;
};

export type SearchHitCounts = { oneDay?: number; sevenDays?: number };
