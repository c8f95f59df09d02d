import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { Layer } from '@/ui/ui-organisms/map-draw/layer';

/** The area of the search, or the line that a finger is drawing. */
export function DrawLayer() {
  const area = useStored(mobileSearchQuery.polygonCoordinates$);
  const line = useStored(mobileSearchQuery.drawCoordinates$);
  return <Layer coordinates={area ?? line ?? []} />;
}
