import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useObservable } from '@/state/use-observable';
import { Layer } from '@/ui/ui-organisms/map-draw/layer';

/** The area of the search, or the line that a finger is drawing. */
export function DrawLayer() {
  const [area] = useObservable(mobileSearchQuery.polygonCoordinates$);
  const [line] = useObservable(mobileSearchQuery.drawCoordinates$);
  return <Layer coordinates={area ?? line ?? []} />;
}
