import type { SearchPreviewsResult } from '@/data-access/search/search-results';

/** Where a search for homes that come soon makes no sense. */
export const NO_PREVIEWS: SearchPreviewsResult = { previews: [], totalHits: 0 };
