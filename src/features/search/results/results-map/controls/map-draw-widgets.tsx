import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useClosedByBack } from '@/foundation/mobile-hooks/use-closed-by-back';
import { userConfigQuery } from '@/foundation/mobile-user-config/user-config-query';
import { userConfigService } from '@/foundation/mobile-user-config/user-config-service';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { useStored } from '@/state/use-stored';
import { Buttons } from '@/ui/ui-organisms/map-draw/buttons';
import { Guide } from '@/ui/ui-organisms/map-draw/guide';
import { useIsUnsavedDrawing } from './use-is-unsaved-drawing';

/** The second tap of a press on “Tegn” is no stroke. */
const isStrokeBegun$ = mobileSearchStore.select(({ drawCoordinates }) => (drawCoordinates?.length ?? 0) > 2);

/** Explains the first drawing, leads out of each and takes a drawing away. */
export function MapDrawWidgets() {
  const isMapDrawing = useStored(mobileSearchQuery.ui.isMapDrawing$);
  const showMapDrawGuide = useStored(mobileSearchQuery.ui.showMapDrawGuide$);
  const isGuideRead = useStored(userConfigQuery.search.mapDrawingGuide$);
  const isStrokeBegun = useStored(isStrokeBegun$);
  const isUnsavedDrawing = useIsUnsavedDrawing();
  useEffect(() => {
    if (isStrokeBegun) confirmGuide();
  }, [isStrokeBegun]);
  // Whoever goes back means the drawing, not the screen.
  useClosedByBack(isMapDrawing, cancelDrawing);
  // Whoever comes back later would find a map that neither moves nor tells why.
  useFocusEffect(useCallback(() => leaveDrawing, []));
  return (
    <>
      <Guide visible={isMapDrawing && showMapDrawGuide && !isGuideRead} onPress={confirmGuide} />
      <Buttons visible={isMapDrawing} label="Annuller" onDelete={cancelDrawing} />
      <Buttons visible={isUnsavedDrawing} onDelete={deleteDrawing} />
    </>
  );
}

function confirmGuide() {
  mobileSearchService.updateUI({ showMapDrawGuide: false });
  userConfigService.setSearch({ mapDrawingGuide: true });
}

function cancelDrawing() {
  mobileSearchService.cancelMapDraw();
}

function leaveDrawing() {
  if (mobileSearchStore.value.ui.isMapDrawing) cancelDrawing();
}

function deleteDrawing() {
  mobileSearchService.deleteMapDraw();
}
