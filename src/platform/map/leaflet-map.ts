import type * as Leaflet from 'leaflet';
import { createContext } from 'react';
import { reachability } from '../reachability/reachability';
import { addLeafletStyle } from './leaflet-style';
import type { Coordinate, Region } from './map-view.types';

/** A map on the page, together with the package that makes what lies on it. */
export type LeafletMap = {
  leaflet: typeof Leaflet;
  map: Leaflet.Map;
  /** Acts at once or, while the map zooms, after that. Of several acts only the last one counts. */
  afterZoom: (act: () => void) => void;
};

/** Nothing until the map is drawn. */
export const LeafletMapContext = createContext<LeafletMap | undefined>(undefined);

/** Most visits never open a map, so the package comes with the first one. */
export function loadLeaflet() {
  loading ??= import('leaflet').then(
    (leaflet) => {
      addLeafletStyle();
      return leaflet;
    },
    (error) => {
      // The next map tries again.
      loading = undefined;
      throw error;
    },
  );
  return loading;
}

let loading: Promise<typeof Leaflet> | undefined;

/** Leaflet overlooks where it is sent while it zooms, and stumbles when it is taken away. */
export function waitForZooms(map: Leaflet.Map): LeafletMap['afterZoom'] {
  let isZooming = false;
  let waiting: (() => void) | undefined;
  map.on('zoomanim', () => {
    isZooming = true;
  });
  map.on('zoomend', () => {
    isZooming = false;
    // Other events tell of the same end, and need the map.
    setTimeout(() => {
      const act = waiting;
      waiting = undefined;
      act?.();
    });
  });
  return (act) => {
    if (isZooming) waiting = act;
    else act();
  };
}

const RETRIES_AFTER_MS = [1000, 3000, 9000];

/** Tiles that ask again for a picture that did not come; Leaflet by itself leaves a hole in the map. */
export function createTiles(leaflet: typeof Leaflet, urlTemplate: string, options: Leaflet.TileLayerOptions) {
  const failures = new WeakMap<HTMLElement, number>();
  /** Waiting for a connection, as they have asked often enough. */
  const givenUp = new Map<HTMLElement, Leaflet.Coords>();
  const tiles = leaflet.tileLayer(urlTemplate, options);
  const askAgain = (tile: HTMLElement, coords: Leaflet.Coords) => {
    if (tile.isConnected) (tile as HTMLImageElement).src = tiles.getTileUrl(coords);
  };
  const stopWaiting = reachability.onReturn(() => {
    for (const [tile, coords] of givenUp) {
      failures.delete(tile);
      askAgain(tile, coords);
    }
    givenUp.clear();
  });
  tiles.on('remove', stopWaiting);
  tiles.on('tileunload', ({ tile }) => givenUp.delete(tile));
  tiles.on('tileloadstart', ({ tile }) => {
    // Browsers ask for few things at a time, and the search for homes must not stand in line behind pictures.
    (tile as HTMLImageElement).fetchPriority = 'low';
  });
  return tiles.on('tileerror', ({ tile, coords }) => {
    const count = failures.get(tile) ?? 0;
    failures.set(tile, count + 1);
    const delayMs = RETRIES_AFTER_MS[count];
    if (delayMs === undefined) givenUp.set(tile, coords);
    else setTimeout(() => askAgain(tile, coords), delayMs);
  });
}

export function toLatLng({ latitude, longitude }: Coordinate): Leaflet.LatLngTuple {
  return [latitude, longitude];
}

export function toCoordinate({ lat, lng }: Leaflet.LatLng): Coordinate {
  return { latitude: lat, longitude: lng };
}

export function toBounds(region: Region): Leaflet.LatLngBoundsLiteral {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  return [
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  ];
}

export function toRegion(bounds: Leaflet.LatLngBounds): Region {
  return {
    ...toCoordinate(bounds.getCenter()),
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}
