import { useEffect } from 'react';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { TrackingPageGroup } from '@/foundation/mobile-tracking/tracking-page-group';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { useStored } from '@/state/use-stored';
import type { TabOption } from '@/ui/ui-atoms/tab-option';
import { Tabs } from '@/ui/ui-molecules/tabs/tabs';

const TABS_SEARCH_SCOPES: readonly TabOption<SearchFiltersScope>[] = [
  { key: 'on_market', label: 'Til salg' },
  { key: 'rent', label: 'Til leje' },
  { key: 'sold', label: 'Solgte' },
];

const PAGE_GROUPS: { [scope in SearchFiltersScope]?: TrackingPageGroup } = {
  on_market: TrackingPageGroup.FrontpageSale,
  rent: TrackingPageGroup.FrontpageRent,
  sold: TrackingPageGroup.FrontpageSold,
};

/** What kind of homes is looked for. Choosing another kind begins a new search. */
export function SearchScopeTabs({ onBeginAnew }: { onBeginAnew?: () => void }) {
  const scope = useStored(mobileSearchQuery.scope$);

  useEffect(() => {
    const pageGroup = PAGE_GROUPS[scope];
    if (pageGroup) trackingService.logPageGroup(pageGroup);
  }, [scope]);

  return (
    <Tabs
      options={TABS_SEARCH_SCOPES}
      selected={scope}
      onSelect={(chosen) => {
        // A press on the present kind must not cost people what they have chosen.
        if (chosen === scope) return;
        onBeginAnew?.();
        mobileSearchService.resetFilters(chosen);
      }}
    />
  );
}
