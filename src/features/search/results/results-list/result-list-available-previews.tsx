import type { StyleProp, ViewStyle } from 'react-native';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { useStored } from '@/state/use-stored';
import { PreviewCasesAvailableAlert } from '@/ui/ui-molecules/preview-cases-available-alert/preview-cases-available-alert';
import { useFilter } from '../../filters/use-filter';

/** Tells of the homes in the search that are not for sale yet. Those are not found by an area on the map. */
export function ResultListAvailablePreviews({ style }: { style?: StyleProp<ViewStyle> }) {
  const scope = useFilter('scope');
  const radius = useFilter('radius');
  const polygon = useFilter('polygon');
  const totalHits = useStored(mobileSearchQuery.listTotalHits$);
  const isLoading = useStored(mobileSearchQuery.loading.results$);
  const count = totalHits.preview ?? 0;
  if (scope !== 'on_market' || radius || polygon || count === 0) return null;
  return (
    <PreviewCasesAvailableAlert
      count={count}
      isLoading={isLoading}
      style={style}
      onPress={() => mobileSearchService.showComingSoon()}
    />
  );
}
