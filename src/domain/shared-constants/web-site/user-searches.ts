/** How many saved searches the overview shows, unfolded and folded, on large and on small screens. */
export const USER_SEARCHES_EXPANED_SIZE_LG = 10;
export const USER_SEARCHES_EXPANED_SIZE_SM = 9;
export const USER_SEARCHES_COMPACT_SIZE_LG = 3;
export const USER_SEARCHES_COMPACT_SIZE_SM = 1;
