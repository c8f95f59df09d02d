import { useObservable } from '@/state/use-observable';
import { PreviewCasesAvailableAlert } from '@/ui/ui-molecules/preview-cases-available-alert/preview-cases-available-alert';
import { mobileSearchQuery } from '../../mobile-search/mobile-search-query';
import { showComingSoon } from './show-coming-soon';

/** Tells of the homes in the search that are not for sale yet. Those are not found by an area on the map. */
export function ResultListAvailablePreviews() {
  const [filters] = useObservable(mobileSearchQuery.filters$);
  const [totalHits] = useObservable(mobileSearchQuery.listTotalHits$);
  const [isLoading] = useObservable(mobileSearchQuery.loading.results$, true);
  const count = totalHits?.preview ?? 0;
  const isOffered = filters?.scope === 'on_market' && !filters.radius && !filters.polygon && count > 0;
  if (!isOffered) return null;
  return <PreviewCasesAvailableAlert count={count} isLoading={isLoading} onPress={showComingSoon} />;
}
