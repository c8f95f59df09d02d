import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { SearchFilters, SearchFiltersScope } from '@/domain/search/search-filters';
import { TrackingPageGroup } from '@/foundation/mobile-tracking/tracking-page-group';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';

/** Homes that come soon are not counted. */
const PAGE_GROUPS: { [scope in SearchFiltersScope]?: { list: TrackingPageGroup; map: TrackingPageGroup } } = {
  on_market: { list: TrackingPageGroup.SerpSaleList, map: TrackingPageGroup.SerpSaleMap },
  rent: { list: TrackingPageGroup.SerpRentList, map: TrackingPageGroup.SerpRentMap },
  sold: { list: TrackingPageGroup.SerpSoldList, map: TrackingPageGroup.SerpSoldMap },
};

/**
 * Coming back from a home is no new view: neither the scope nor the view has changed. Nor is a kind of home that people only
 * look at in the search above, as nobody sees its results.
 */
export function useResultsPageView(scope: SearchFiltersScope, view: SearchFilters['view']) {
  const isInSight = useIsFocused();
  const seen = useRef('');
  useEffect(() => {
    const shown = `${scope} ${view}`;
    if (!isInSight || seen.current === shown) return;
    seen.current = shown;
    const groups = PAGE_GROUPS[scope];
    if (groups) trackingService.logPageGroup(view === 'map' ? groups.map : groups.list);
  }, [isInSight, scope, view]);
}
