import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { type RefObject, use, useEffect, useMemo } from 'react';
import {
  debounceTime,
  distinctUntilChanged,
  EMPTY,
  filter,
  map as mapTo,
  type Observable,
  skip,
  switchMap,
  timer,
} from 'rxjs';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { isNotNullOrUndefined } from '@/domain/shared-utils/is-not-null-or-undefined';
import type { PinGroup } from '@/foundation/mobile-utils/group-pins';
import { isBoundsOutsideBbox } from '@/foundation/mobile-utils/is-bounds-outside-bbox';
import { readBounds, regionInSight } from '@/foundation/mobile-utils/region-in-sight';
import type { Coordinate, MapHandle, Region } from '@/platform/map/map-view.types';
import { isSameSearch } from '@/services/mobile-search/is-same-search';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { hasMapBesideList } from '@/services/mobile-search/scope-defaults';
import { IsLeaving } from '@/state/is-leaving';
import { createCloseUp } from '@/ui/ui-organisms/map/close-up';
import { createFitAgain, type FitAgain } from '@/ui/ui-organisms/map/fit-again';
import { closerLook } from './closer-look';
import { regionOfArea } from './region-of-area';
import { isLeftInPlace } from './start-region';

type CloseUp = ReturnType<typeof createCloseUp>;
type MapRef = RefObject<MapHandle | null>;

/** Beyond it the map shows more than the country. */
const MAX_DELTA = 30;

/** Longer than a press takes that leads back from a pin, and the camera after it. */
const WAY_BACK_MS = 1000;

/** Ties the map to the search: each follows the other. */
export function useMap(map: MapRef) {
  const isLeaving = use(IsLeaving);
  const navigation = useNavigation();
  const { fitAgain, closeUp } = useMemo(
    () => createMotions(map, () => navigation.isFocused()),
    [map, navigation],
  );
  // The device may have been turned on another page.
  useFocusEffect(fitAgain.onMapReady);
  useEffect(() => {
    const ready$ = mobileSearchQuery.ui.isMapReady$.pipe(filter(Boolean));
    const subscription = ready$.subscribe(() => reportBounds(map));
    subscription.add(ready$.pipe(switchMap(closedPins)).subscribe(() => reportBounds(map)));
    // Other filters close the home of a pin, and may leave nothing to see so near to it.
    subscription.add(ready$.pipe(switchMap(changedFilters)).subscribe(() => closeUp.goBack()));
    // The sheet of the filters counts the homes in sight, which are to be those of the search, not the one of a pin.
    subscription.add(
      ready$.pipe(switchMap(openedFilters)).subscribe(() => {
        mobileSearchService.resetSelectedMapPins();
        closeUp.goBack();
      }),
    );
    subscription.add(
      ready$
        .pipe(
          switchMap(searchAreas),
          filter(() => !isLeaving.current),
        )
        .subscribe((region) => {
          closeUp.forget();
          map.current?.animateToRegion(region);
        }),
    );
    return () => {
      subscription.unsubscribe();
      mobileSearchService.updateUI({ isMapReady: false });
    };
  }, [map, isLeaving, closeUp]);

  return useMemo(() => createHandlers(map, fitAgain, closeUp), [map, fitAgain, closeUp]);
}

function createMotions(map: MapRef, isInSight: () => boolean) {
  const getArea = () => regionOfArea(mobileSearchStore.value.area?.box ?? MAP_CONSTANTS.DEFAULT_BOUNDING_BOX);
  const fitAgain = createFitAgain(map, getArea, {
    tellRegion: (region, isTurned) => followRegion(region, isTurned, closeUp),
    isInSight,
  });
  const closeUp = createCloseUp(map, fitAgain.remember);
  return { fitAgain, closeUp };
}

export type MapHandlers = ReturnType<typeof createHandlers>;

function createHandlers(map: MapRef, fitAgain: FitAgain, closeUp: CloseUp) {
  /** The touch draws, or closes what was open. */
  let isTouchTaken = false;
  let isPinch = false;

  return {
    handleLayout: fitAgain.onLayout,

    handleMapReady: () => {
      mobileSearchService.updateUI({ isMapReady: true });
      fitAgain.onMapReady();
    },

    handleRegionChangeComplete: fitAgain.onRegionChangeComplete,

    handlePress: async ({ coordinate }: { coordinate: Coordinate }) => {
      closeUp.pressBeside();
      if (isTouchTaken || mobileSearchStore.value.ui.mapResultsView !== 'tiles') return;
      const inSight = await regionInSight(map);
      const region = inSight && closerLook(coordinate, inSight, mobileSearchStore.value);
      if (region) map.current?.animateToRegion(region);
    },

    handlePinPress: (group: PinGroup) => {
      closeUp.goNear(group);
      mobileSearchService.resetSelectedMapPins();
      mobileSearchService.updateSelectedMapPinIds(group.map(({ id }) => id));
    },

    handlePinClose: () => {
      mobileSearchService.resetSelectedMapPins();
      closeUp.goBack();
    },

    handleDraw: ({ coordinate }: { coordinate: Coordinate }) => {
      if (!isPinch) mobileSearchService.addMapDrawCoordinate(coordinate);
    },

    handleFinishDraw: () => {
      // A mere tap draws nothing, such as the second one of a press that began the drawing.
      if (isPinch || !mobileSearchStore.value.drawCoordinates?.length) return;
      // The drawing becomes a filter, and the search is recorded, before this returns.
      mobileSearchService.updateUI({ isMapDrawingFinished: true, isMapDrawing: false });
      mobileSearchService.setMapDrawCoordinates([]);
    },

    handleTouchStart: (touch: { isPinch: boolean }) => {
      const { ui, selectedMapPinIds } = mobileSearchStore.value;
      isPinch = touch.isPinch;
      // The first of the two fingers may have begun to draw.
      if (isPinch && ui.isMapDrawing) mobileSearchService.setMapDrawCoordinates([]);
      const isPinOpen = selectedMapPinIds.length > 0;
      isTouchTaken = ui.isMapDrawing || ui.isMapMenuOpen || isPinOpen;
      if (!closeUp.beginTouch(isPinOpen)) return;
      mobileSearchService.resetSelectedMapPins();
      if (ui.isMapMenuOpen) mobileSearchService.updateUI({ isMapMenuOpen: false });
    },

    handleTouchEnd: async () => {
      const bounds = await readBounds(map);
      const { area } = mobileSearchStore.value;
      if (bounds && area?.box && area.isReached && isBoundsOutsideBbox(bounds, area.box)) {
        mobileSearchService.resetAreaFilters();
      }
    },
  };
}

function followRegion(region: Region, isTurned: boolean, closeUp: CloseUp) {
  if (region.latitudeDelta > MAX_DELTA || region.longitudeDelta > MAX_DELTA) return;
  // Whoever looks at the home of a pin finds the list beside the map as they left it.
  const { filters, selectedMapPinIds } = mobileSearchStore.value;
  const isAtPin = selectedMapPinIds.length > 0 && closeUp.isNearPin(region);
  if (isAtPin && hasMapBesideList(filters.scope)) return;
  mobileSearchService.updateMapBboxFromRegion(region, isTurned);
}

async function reportBounds(map: MapRef) {
  const region = await regionInSight(map);
  if (region) mobileSearchService.updateMapBboxFromRegion(region);
}

function openedFilters(): Observable<unknown> {
  return mobileSearchQuery.ui.showFilters$.pipe(skip(1), filter(Boolean));
}

function changedFilters(): Observable<unknown> {
  return mobileSearchQuery.filters$.pipe(distinctUntilChanged(isSameSearch), skip(1));
}

/** What closes the home of a pin beside a list, such as another filter, may leave the map there. */
function closedPins(): Observable<unknown> {
  return mobileSearchStore
    .select(({ selectedMapPinIds }) => selectedMapPinIds.length > 0)
    .pipe(
      skip(1),
      switchMap((isOpen) => (isOpen ? EMPTY : timer(WAY_BACK_MS))),
      filter(() => hasMapBesideList(mobileSearchStore.value.filters.scope)),
    );
}

/**
 * Where the search looks for homes, as soon as that is known: for a new one without places, in the whole country. Otherwise
 * the map stays where it was left.
 */
function searchAreas(): Observable<Region> {
  const { DEFAULT_BOUNDING_BOX: country } = MAP_CONSTANTS;
  return mobileSearchStore
    .select((state) => {
      if (isLeftInPlace(state)) return undefined;
      return state.area?.box ?? (state.mapBbox === country ? country : undefined);
    })
    .pipe(
      // Of several at once the last one counts, and the camera sets off only once.
      debounceTime(0),
      isNotNullOrUndefined(),
      mapTo(regionOfArea),
    );
}
