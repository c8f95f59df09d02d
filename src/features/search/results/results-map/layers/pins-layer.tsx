import type { PinGroup } from '@/foundation/mobile-utils/group-pins';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { MapLayerPins } from '@/ui/ui-molecules/map-layer-pins/map-layer-pins';

/** Few homes have a pin with their price each. */
export function PinsLayer({ onPinPress }: { onPinPress: (group: PinGroup) => void }) {
  const resultsView = useStored(mobileSearchQuery.ui.mapResultsView$);
  const scope = useStored(mobileSearchQuery.scope$);
  const results = useStored(mobileSearchQuery.mapResults$);
  const selectedIds = useStored(mobileSearchQuery.selectedMapPinIds$);
  const pins = results[scope] ?? [];
  if (resultsView !== 'pins' || pins.length === 0) return null;
  return <MapLayerPins pins={pins} scope={scope} activePinId={selectedIds[0]} onPinPress={onPinPress} />;
}
