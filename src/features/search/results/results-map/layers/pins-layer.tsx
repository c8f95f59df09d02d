import type { PinGroup } from '@/foundation/mobile-hooks/group-pins';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useObservable } from '@/state/use-observable';
import { MapLayerPins } from '@/ui/ui-molecules/map-layer-pins/map-layer-pins';

/** Few homes have a pin with their price each. */
export function PinsLayer({ onPinPress }: { onPinPress: (group: PinGroup) => void }) {
  const [resultsView] = useObservable(mobileSearchQuery.ui.mapResultsView$);
  const [scope] = useObservable(mobileSearchQuery.scope$);
  const [results] = useObservable(mobileSearchQuery.mapResults$);
  const [selectedIds] = useObservable(mobileSearchQuery.selectedMapPinIds$);
  const pins = (scope && results?.[scope]) ?? [];
  if (resultsView !== 'pins' || pins.length === 0) return null;
  return <MapLayerPins pins={pins} scope={scope} activePinId={selectedIds?.[0]} onPinPress={onPinPress} />;
}
