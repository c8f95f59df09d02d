import { MapTiles } from '@/platform/map/map-layers';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';

const MAX_ZOOM = 20;

/** Many homes are a picture that the tile server draws. */
export function TilesLayer() {
  const resultsView = useStored(mobileSearchQuery.ui.mapResultsView$);
  const urlTemplate = useStored(mobileSearchQuery.mapTilesUrl$);
  if (resultsView !== 'tiles' || !urlTemplate) return null;
  return <MapTiles urlTemplate={urlTemplate} maximumZoom={MAX_ZOOM} maximumNativeZoom={MAX_ZOOM} />;
}
