import { type RefObject, useEffect, useMemo, useState } from 'react';
import { filter, map as mapTo, type Observable, pairwise, take } from 'rxjs';
import type { BoundingBox } from '@/domain/search/search-filters';
import type { PinGroup } from '@/foundation/mobile-utils/group-pins';
import { mapBboxToRegion } from '@/foundation/mobile-utils/map-region';
import type { MapHandle, Region } from '@/platform/map/map-view.types';
import { createCloseUp } from './close-up';
import { createFitAgain } from './fit-again';

type Pins = {
  /** Around all of them. */
  bbox$: Observable<BoundingBox | null>;
  select: (ids: readonly string[]) => void;
};

/** On a small phone, a pin takes a fifth of the map's width. */
const ROOM_FOR_PINS = 1.25;

/** Keeps all homes of a map in sight, and goes near those that are chosen. */
export function usePinsMap(map: RefObject<MapHandle | null>, { bbox$, select }: Pins) {
  const region$ = useMemo(() => bbox$.pipe(filter(Boolean), mapTo(toRegion)), [bbox$]);
  const [initialRegion] = useState(() => regionNow(region$));

  const { fitAgain, closeUp } = useMemo(() => {
    const { remember, ...fitAgain } = createFitAgain(map, () => regionNow(region$));
    return { fitAgain, closeUp: createCloseUp(map, remember) };
  }, [map, region$]);

  useEffect(() => {
    const subscription = bbox$.pipe(filter(Boolean), pairwise()).subscribe(async ([before, box]) => {
      // Whoever takes away the home of a pin goes on with those around it.
      const isBack = await closeUp.goBack();
      if (!isBack && String(before) !== String(box)) map.current?.animateToRegion(toRegion(box));
    });
    return () => subscription.unsubscribe();
  }, [map, bbox$, closeUp]);

  // Homes that stay chosen when the map goes would hide the button that leads from the list back to it.
  useEffect(() => () => select([]), [select]);

  const handlers = useMemo(() => {
    let isPinOpen = false;
    return {
      ...fitAgain,
      handlePinPress: (group: PinGroup) => {
        isPinOpen = true;
        closeUp.goNear(group);
        select(group.map(({ id }) => id));
      },
      handlePinClose: () => {
        select([]);
        closeUp.goBack();
      },
      // Comes before the press on a pin, which makes a new choice.
      onTouchStart: () => {
        if (!closeUp.beginTouch(isPinOpen)) return;
        isPinOpen = false;
        select([]);
      },
      onPress: closeUp.pressBeside,
    };
  }, [fitAgain, closeUp, select]);
  return { initialRegion, ...handlers };
}

/** A home at the edge of the box has its place on the map, but half of its pin lies beyond it. */
function toRegion(box: BoundingBox): Region {
  const { latitudeDelta, longitudeDelta, ...middle } = mapBboxToRegion(box);
  return {
    ...middle,
    latitudeDelta: latitudeDelta * ROOM_FOR_PINS,
    longitudeDelta: longitudeDelta * ROOM_FOR_PINS,
  };
}

function regionNow(region$: Observable<Region>) {
  let now: Region | undefined;
  region$.pipe(take(1)).subscribe((region) => {
    now = region;
  });
  return now;
}
