import type { RefObject } from 'react';
import { closeUpOf, type PlacedGroup } from '@/foundation/mobile-utils/map-region';
import { regionInSight } from '@/foundation/mobile-utils/region-in-sight';
import type { MapHandle, Region } from '@/platform/map/map-view.types';
import type { FitAgain } from './fit-again';

/** Maps don't come to rest exactly where they are sent. */
const TOLERANCE = 0.25;
/** Whoever turns a tablet sees more of the map. */
const FARTHEST = 2;

/** Longer than the camera needs to a pin. */
const JOURNEY_MS = 1500;
/** Some people press everything twice. */
const SECOND_TAP_MS = 500;

/** Goes near a pressed pin, and back to where people were when they close what is told of its homes. */
export function createCloseUp(map: RefObject<MapHandle | null>, remember: FitAgain['remember']) {
  let last: { closeUp: Region; left: () => Region; sinceMs: number } | undefined;

  /** Gives where people were before the last pin, unless they have gone elsewhere from there. */
  const wayBack = (inSight: Region) => {
    const isNear = last && (Date.now() - last.sinceMs < JOURNEY_MS || isAt(inSight, last.closeUp));
    return isNear ? last?.left : undefined;
  };

  let pressedAt = 0;
  let isClosing = false;

  /** Gives whether people were near a pin. */
  const goBack = async () => {
    const inSight = await regionInSight(map);
    const left = inSight && wayBack(inSight);
    if (left) map.current?.animateToRegion(left());
    last = undefined;
    return left !== undefined;
  };

  return {
    goBack,
    isNearPin: (inSight: Region) => wayBack(inSight) !== undefined,
    /**
     * For each touch, before anything that it presses. Gives whether it closes what is open: the second tap of a press on a pin
     * must not close what that opens.
     */
    beginTouch(isPinOpen: boolean): boolean {
      const isSecondTap = Date.now() - pressedAt < SECOND_TAP_MS;
      isClosing = isPinOpen && !isSecondTap;
      return !isSecondTap;
    },
    /** For a press beside all pins. */
    pressBeside() {
      if (isClosing) goBack();
    },
    async goNear(group: PlacedGroup) {
      pressedAt = Date.now();
      const closeUp = closeUpOf(group);
      // Phones look a moment later. Sent off at once, the map would tell of its way.
      const inSight = await regionInSight(map);
      // From one pin to the next, people have not seen more of the map meanwhile.
      last = inSight && { closeUp, left: wayBack(inSight) ?? remember(inSight), sinceMs: Date.now() };
      map.current?.animateToRegion(closeUp);
    },
    /** For a map that is sent elsewhere, be it while it is about to go back. */
    forget() {
      last = undefined;
    },
  };
}

/** Whether the map shows what it was sent to, in the middle and about as large as it can. */
export function isAt(region: Region, closeUp: Region): boolean {
  return (
    Math.abs(region.latitude - closeUp.latitude) < closeUp.latitudeDelta * TOLERANCE &&
    Math.abs(region.longitude - closeUp.longitude) < closeUp.longitudeDelta * TOLERANCE &&
    // One of the two fills the map.
    Math.min(region.latitudeDelta / closeUp.latitudeDelta, region.longitudeDelta / closeUp.longitudeDelta) <
      FARTHEST
  );
}
