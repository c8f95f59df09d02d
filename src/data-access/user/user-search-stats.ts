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

type SearchHitCounts = { oneDay?: number; sevenDays?: number };

/** In days. */
export const UserSearchStatsInterval = { Today: 0, OneDay: 1, ThreeDays: 3, SevenDays: 7 } as const;
export type UserSearchStatsInterval = (typeof UserSearchStatsInterval)[keyof typeof UserSearchStatsInterval];

/** The intervals whose numbers are kept, and under which name. */
export const userSearchStatsIntervalMap: { [interval in UserSearchStatsInterval]?: keyof SearchHitCounts } = {
  [UserSearchStatsInterval.OneDay]: 'oneDay',
  [UserSearchStatsInterval.SevenDays]: 'sevenDays',
};

export const userSearchStatsIntervals: readonly UserSearchStatsInterval[] = [
  UserSearchStatsInterval.OneDay,
  UserSearchStatsInterval.SevenDays,
];

/** Without an interval every hit of the search counts. */
export type UserSearchStatsIntervals = {
  newHits?: UserSearchStatsInterval;
  priceDrop?: UserSearchStatsInterval;
};

export const defaultUserSearchResultsInterval: UserSearchStatsIntervals = {
  newHits: UserSearchStatsInterval.OneDay,
  priceDrop: UserSearchStatsInterval.OneDay,
};

/** Files the numbers of a search, where they could be had, under the intervals that the caller wants to show. */
export type UserSearchStatsMapper = (
  search: UserSearch,
  newHits: number | undefined,
  priceDrop: number | undefined,
  intervals: UserSearchStatsIntervals,
) => UserSearchStats;

export function hasCountsFor(
  { newHits, priceDrop }: UserSearchStats,
  intervals: UserSearchStatsIntervals,
): boolean {
  return isCounted(newHits, intervals.newHits) && isCounted(priceDrop, intervals.priceDrop);
}

/** Lays the new numbers over the held ones; all else stays as held. */
export function mergeCounts(held: UserSearchStats, { newHits, priceDrop }: UserSearchStats): UserSearchStats {
  return {
    ...held,
    newHits: mergeGroup(held.newHits, newHits),
    priceDrop: mergeGroup(held.priceDrop, priceDrop),
    pendingStats: false,
  };
}

function isCounted(counts?: SearchHitCounts, interval?: UserSearchStatsInterval) {
  const name = interval === undefined ? undefined : userSearchStatsIntervalMap[interval];
  return name !== undefined && (counts?.[name] ?? -1) >= 0;
}

function mergeGroup(held?: SearchHitCounts, counted?: SearchHitCounts): SearchHitCounts {
  return {
    oneDay: counted?.oneDay ?? held?.oneDay,
    sevenDays: counted?.sevenDays ?? held?.sevenDays,
  };
}
