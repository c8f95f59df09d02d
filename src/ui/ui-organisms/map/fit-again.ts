import type { RefObject } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { regionInSight } from '@/foundation/mobile-utils/region-in-sight';
import type { MapHandle, Region } from '@/platform/map/map-view.types';
import { isAt } from './close-up';

/** How much of the world a map shows at most. */
export const WIDEST_DEGREES = 15;
/** Maps come to rest at steps of their own. */
const NEARLY_WIDEST_DEGREES = 12;
/** The part of a region in which its homes lie. Around them is room for pins and buttons. */
const HOMES = 0.8;
/** By then a turned phone has its new size, and has told of it in whatever order. */
const REST_MS = 300;
/** A browser's map has steps, and takes the farther one for what does not quite fit. */
const WITHIN_STEP = 0.99;
/** Less is room for a bar, or the map's own inaccuracy. */
const ANOTHER_SHAPE = 0.15;

type Size = { width: number; height: number };
type Seen = { region: Region; size: Size };

type Follow = {
  /** Told at once of where people go, but of what a turned map shows only if it stays there. */
  tellRegion: (region: Region, isTurned: boolean) => void;
  /** Whoever turns the device on another page may turn it back before they see the map again. */
  isInSight: () => boolean;
};

/** Maps keep only their middle when they get another width. Whoever saw the whole area then sees all of it again. */
export function createFitAgain(
  map: RefObject<MapHandle | null>,
  getArea: () => Region | undefined,
  follow?: Follow,
) {
  let size: Size = { width: 0, height: 0 };
  let last: Seen | undefined;
  let resting: ReturnType<typeof setTimeout> | undefined;

  /** The area, for whoever saw it before the map got another width, and else would not now. */
  const lostArea = (before: Seen, region: Region) => {
    const area = getArea();
    if (!area || !hasAnotherWidth(before, { region, size }) || !isWhole(area, before.region))
      return undefined;
    // Whoever looked farther around stays there, as long as the area does.
    return isAt(before.region, area) || !isInSight(area, region) ? area : undefined;
  };

  const look = async () => {
    const region = await regionInSight(map);
    if (!region) return;
    const area = last && lostArea(last, region);
    const isTurned = last !== undefined && hasAnotherShape(last.region, region);
    if (isTurned && !area && follow?.isInSight() === false) return;
    last = { region, size };
    if (area) map.current?.animateToRegion(area, 0);
    else if (isTurned) follow?.tellRegion(region, true);
  };

  const lookAtRest = () => {
    clearTimeout(resting);
    resting = setTimeout(look, REST_MS);
  };

  return {
    onMapReady: lookAtRest,
    onRegionChangeComplete: (region: Region) => {
      // Its new size may be told later, or never where it is turned behind another page.
      if (!last || !hasAnotherShape(last.region, region)) follow?.tellRegion(region, false);
      lookAtRest();
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      const { width, height } = nativeEvent.layout;
      // In a browser, what is hidden has no size.
      if (!width) return;
      // The height also changes when the search field makes room for a drawing, and the map must not move under the finger.
      size = { width, height };
      lookAtRest();
    },
    /** Remembers what is in sight. Gives what the map would show now if people had stayed there, however it was turned. */
    remember: (region: Region) => {
      const seen = { region, size };
      return () => {
        const now = seen.size === size ? region : inSize(seen, size);
        return lostArea(seen, now) ?? now;
      };
    },
  };
}

export type FitAgain = ReturnType<typeof createFitAgain>;

/** As near as before. */
function inSize({ region, size }: Seen, { width, height }: Size): Region {
  return {
    ...region,
    latitudeDelta: region.latitudeDelta * (height / size.height) * WITHIN_STEP,
    longitudeDelta: region.longitudeDelta * (width / size.width) * WITHIN_STEP,
  };
}

/**
 * A map that was turned behind another page may not have been told its new size. The shape of what it shows gives that away.
 * One that is only higher has made room for a drawing.
 */
function hasAnotherWidth(before: Seen, now: Seen): boolean {
  if (before.size.width !== now.size.width) return true;
  return before.size.height === now.size.height && hasAnotherShape(before.region, now.region);
}

function hasAnotherShape(first: Region, second: Region): boolean {
  return Math.abs(shapeOf(first) / shapeOf(second) - 1) > ANOTHER_SHAPE;
}

/** How wide it is for its height. */
function shapeOf({ latitude, latitudeDelta, longitudeDelta }: Region): number {
  return (longitudeDelta * Math.cos((latitude * Math.PI) / 180)) / latitudeDelta;
}

function isWhole(area: Region, seen: Region): boolean {
  // A phone that lies has no room for the whole country.
  const isWidest = seen.longitudeDelta > NEARLY_WIDEST_DEGREES && isAt(seen, area);
  return isWidest || isInSight(area, seen, HOMES);
}

function isInSight(area: Region, seen: Region, part = 1): boolean {
  const reaches = (middle: 'latitude' | 'longitude', delta: 'latitudeDelta' | 'longitudeDelta') =>
    Math.abs(area[middle] - seen[middle]) + (area[delta] * part) / 2 <= seen[delta] / 2;
  return reaches('latitude', 'latitudeDelta') && reaches('longitude', 'longitudeDelta');
}
