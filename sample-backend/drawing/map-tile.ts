/*
 * Paints square map tiles from coasts, roads, homes and towns. createMapPainter prepares the
 * lookups once, and the drawTile it returns reuses them. The helpers share one brush and toPixels
 * and paint over what came before, so the order of calls decides what stays visible: land, green,
 * towns, highways, streets, houses, names. Neighbouring tiles are drawn apart and must agree at
 * their edges, hence the margins in the lookups and checks.
 */
import { createCanvas } from '@napi-rs/canvas';
import type { Home, Road, Town, World } from '../world/world';
import type { Brush } from './brush';
import { clipRing } from './clip-ring';
import { type Coast, readCoasts } from './coasts';
import { registerFonts } from './fonts';
import { type Highway, planHighways } from './highways';
import { patchesIn } from './landscape';
import { MAP_COLORS, type MapColors } from './map-colors';
import { TILE_SIZE, type TilePlace, tileBox, tilePixels, toUnitPoint, type UnitPoint } from './mercator';
import { sortIntoCells } from './sort-into-cells';
import { createStreetNames, type StreetName } from './street-names';
import { createTownNames, type TownName } from './town-names';

/** Sharp on the screens of phones. */
const SHARPNESS = 2;

export type MapPainter = { drawTile: (tile: TilePlace, colors?: MapColors) => Promise<Buffer> };

export function createMapPainter(world: World): MapPainter {
  const { towns, cities, roads, homes } = world;
  registerFonts();
  const coasts = readCoasts();
  const highways = planHighways(towns, cities);
  const streetsIn = sortIntoCells(roads, ({ line }) => line);
  const streetName = createStreetNames(roads);
  const homesIn = sortIntoCells(homes, ({ longitude, latitude }) => [[longitude, latitude]]);
  const townNames = createTownNames(world);

  return {
    async drawTile(place, colors = MAP_COLORS) {
      const tile = { ...place, colors };
      const canvas = createCanvas(TILE_SIZE * SHARPNESS, TILE_SIZE * SHARPNESS);
      const brush = canvas.getContext('2d');
      brush.scale(SHARPNESS, SHARPNESS);
      const toPixels = tilePixels(tile);
      drawLand(brush, tile, toPixels, coasts);
      // The coast line is still the current path: nothing green or built-up may lie in the sea.
      brush.save();
      // The clip takes the path drawLand leaves behind, so nothing may begin a new path between
      // the two calls. restore lifts it again before the highways, which may therefore cross
      // water.
      brush.clip();
      drawPatches(brush, tile, toPixels);
      drawTowns(brush, tile, toPixels, towns);
      brush.restore();
      drawHighways(brush, tile, toPixels, highways);
      // Streets are looked up 0.6 of a tile, about 154 pixels, beyond the edges, because the same
      // list supplies the names, and a name may reach in from next door. Below zoom 13 the list is
      // empty and drawStreets paints nothing.
      const streets = tile.zoom >= 13 ? streetsIn(tileBox(tile, 0.6)) : [];
      drawStreets(brush, tile, toPixels, streets);
      if (tile.zoom >= 16) drawHouses(brush, tile, toPixels, homesIn(tileBox(tile, 0.1)));
      if (tile.zoom >= 15) {
        const names = streets.map((street) => streetName(street, tile.zoom));
        drawStreetNames(brush, tile, toPixels, names);
      }
      drawTownNames(brush, tile, toPixels, townNames(tile.zoom));
      return canvas.encode('jpeg', 90);
    },
  };
}

type DrawnTile = TilePlace & { colors: MapColors };
type ToPixels = (point: UnitPoint) => UnitPoint;

function drawLand(brush: Brush, tile: DrawnTile, toPixels: ToPixels, coasts: readonly Coast[]) {
  brush.fillStyle = tile.colors.water;
  brush.fillRect(0, 0, TILE_SIZE, TILE_SIZE);
  const tiles = 2 ** tile.zoom;
  // Its own edges are drawn out of sight.
  const frame = [
    (tile.x - 0.1) / tiles,
    (tile.y - 0.1) / tiles,
    (tile.x + 1.1) / tiles,
    (tile.y + 1.1) / tiles,
  ] as const;
  // All coasts go into one path, since both the fill and the clip in drawTile need the whole land
  // at once; a path for each coast would leave only the last one for the clip.
  brush.beginPath();
  for (const { points, box } of coasts) {
    const [west, north, east, south] = box;
    if (west > frame[2] || east < frame[0] || north > frame[3] || south < frame[1]) continue;
    for (const [index, point] of clipRing(points, frame).entries()) {
      const [x, y] = toPixels(point);
      if (index === 0) brush.moveTo(x, y);
      else brush.lineTo(x, y);
    }
    brush.closePath();
  }
  brush.strokeStyle = tile.colors.shore;
  brush.lineWidth = tile.zoom > 8 ? 3 : 1.5;
  brush.lineJoin = 'round';
  // Stroked before the fill, the shore loses its inner half under the land: of 3 pixels, 1.5
  // remain on the water side.
  brush.stroke();
  brush.fillStyle = tile.colors.land;
  brush.fill();
}

/** At the latitude of Denmark. */
const PIXELS_PER_KM_AT_ZOOM_9 = 5.8;

const TOWN_SHAPE = [
  [0, 0, 1.1, 0.95],
  [0.55, 0.45, 0.7, 0.55],
  [-0.5, -0.5, 0.75, 0.55],
] as const;

function drawTowns(brush: Brush, { zoom, colors }: DrawnTile, toPixels: ToPixels, towns: readonly Town[]) {
  if (zoom < 8) return;
  brush.fillStyle = colors.town;
  for (const { longitude, latitude, radiusKm } of towns) {
    const [x, y] = toPixels(toUnitPoint([longitude, latitude]));
    // Doubles with each zoom level: a town of 2 km has a radius of 23.2 pixels at zoom 10 and 92.8
    // at zoom 12.
    const radius = radiusKm * PIXELS_PER_KM_AT_ZOOM_9 * 2 ** (zoom - 9);
    if (x < -radius * 2 || y < -radius * 2 || x > TILE_SIZE + radius * 2 || y > TILE_SIZE + radius * 2)
      continue;
    for (const [east, north, width, height] of TOWN_SHAPE) {
      brush.beginPath();
      brush.ellipse(
        x + east * radius,
        y - north * radius,
        width * radius,
        height * radius,
        0.4,
        0,
        Math.PI * 2,
      );
      brush.fill();
    }
  }
}

function drawPatches(brush: Brush, tile: DrawnTile, toPixels: ToPixels) {
  if (tile.zoom < 8) return;
  const patches = patchesIn(tileBox(tile, 0.1));
  // Lakes come second so that one overlapping a wood still shows as water.
  for (const kind of ['wood', 'lake'] as const) {
    brush.beginPath();
    for (const patch of patches) if (patch.kind === kind) traceRound(brush, patch.outline.map(toPixels));
    brush.fillStyle = kind === 'lake' ? tile.colors.water : tile.colors.wood;
    brush.fill();
  }
}

/** The corners pull the line towards them without lying on it. */
function traceRound(brush: Brush, corners: readonly UnitPoint[]) {
  // Begins halfway between the last and the first corner, where the final curve also ends, so the
  // outline closes without a kink.
  brush.moveTo(...middle(corners.at(-1), corners[0]));
  for (const [index, [x, y]] of corners.entries()) {
    const next = corners[(index + 1) % corners.length];
    brush.quadraticCurveTo(x, y, ...middle([x, y], next));
  }
  brush.closePath();
}

function middle(one: UnitPoint = [0, 0], other: UnitPoint = [0, 0]): UnitPoint {
  return [(one[0] + other[0]) / 2, (one[1] + other[1]) / 2];
}

function drawHighways(
  brush: Brush,
  { zoom, colors }: DrawnTile,
  toPixels: ToPixels,
  highways: readonly Highway[],
) {
  if (zoom < 7) return;
  brush.lineCap = 'round';
  const width = Math.min(Math.max((zoom - 5) * 0.62, 1), 9);
  // The edges of all highways go first, then all surfaces, so at a crossing no edge runs across
  // another road. The edge is 1.6 pixels wider and shows 0.8 on each side.
  for (const isEdge of [true, false]) {
    for (const { from, bend, to, isMotorway } of highways) {
      if (!isMotorway && zoom < 9) continue;
      const [startX, startY] = toPixels(from);
      const [endX, endY] = toPixels(to);
      // The curve can bow outside the box of its two ends, the more so the longer it is: ends 500
      // pixels apart get a margin of 160.
      const margin = 60 + Math.hypot(endX - startX, endY - startY) * 0.2;
      if (Math.max(startX, endX) < -margin || Math.min(startX, endX) > TILE_SIZE + margin) continue;
      if (Math.max(startY, endY) < -margin || Math.min(startY, endY) > TILE_SIZE + margin) continue;
      const own = isMotorway ? width : width * 0.75;
      brush.lineWidth = isEdge ? own + 1.6 : own;
      if (isMotorway) brush.strokeStyle = isEdge ? colors.motorwayEdge : colors.motorway;
      else brush.strokeStyle = isEdge ? colors.streetEdge : colors.street;
      brush.beginPath();
      brush.moveTo(startX, startY);
      brush.quadraticCurveTo(...toPixels(bend), endX, endY);
      brush.stroke();
    }
  }
}

function drawStreets(brush: Brush, { zoom, colors }: DrawnTile, toPixels: ToPixels, roads: readonly Road[]) {
  // Grows by 1.55 a zoom level, slower than the map itself: 1.4 pixels at zoom 13, about 12.5 at
  // 18, and held at 14 from 19 on.
  const width = Math.min(1.4 * 1.55 ** (zoom - 13), 14);
  const lines = roads.map(({ line }) => line.map((position) => toPixels(toUnitPoint(position))));
  brush.lineCap = 'round';
  brush.lineJoin = 'round';
  for (const isEdge of [true, false]) {
    brush.strokeStyle = isEdge ? colors.streetEdge : colors.street;
    brush.lineWidth = isEdge ? width + 1.4 : width;
    for (const line of lines) {
      brush.beginPath();
      for (const [x, y] of line) brush.lineTo(x, y);
      brush.stroke();
    }
  }
}

function drawStreetNames(
  brush: Brush,
  { zoom, colors }: DrawnTile,
  toPixels: ToPixels,
  names: readonly (StreetName | undefined)[],
) {
  brush.font = `500 ${zoom > 16 ? 11 : 9.5}px Kalvora`;
  brush.textAlign = 'center';
  brush.textBaseline = 'middle';
  for (const street of names) {
    if (!street) continue;
    // For angles between -π and π, anything beyond a quarter turn would put the letters on their
    // heads. Another half turn makes 2.8 into 5.94, which reads like -0.34.
    const isUpsideDown = Math.abs(street.angle) > Math.PI / 2;
    brush.save();
    brush.translate(...toPixels(street.place));
    brush.rotate(isUpsideDown ? street.angle + Math.PI : street.angle);
    writeText(brush, street.name, [0, 0], { fill: colors.streetLabel, halo: colors.halo, width: 2.5 });
    brush.restore();
  }
}

function drawHouses(brush: Brush, { zoom, colors }: DrawnTile, toPixels: ToPixels, homes: readonly Home[]) {
  const size = 3.4 * 2 ** (zoom - 16);
  brush.fillStyle = colors.house;
  for (const { longitude, latitude, seed } of homes) {
    const [x, y] = toPixels(toUnitPoint([longitude, latitude]));
    brush.save();
    brush.translate(x, y);
    // The turn comes from the seed, not from a fresh draw, so a house cut by a tile edge stands
    // alike on both tiles.
    brush.rotate((seed % 7) / 9);
    brush.fillRect(-size * 0.7, -size / 2, size * 1.4, size);
    brush.restore();
  }
}

function drawTownNames(
  brush: Brush,
  { zoom, colors }: DrawnTile,
  toPixels: ToPixels,
  names: readonly TownName[],
) {
  if (zoom > 15) return;
  brush.textAlign = 'center';
  brush.textBaseline = 'middle';
  for (const { name, place, size, isCity } of names) {
    const [x, y] = toPixels(place);
    // A name is centred on its place, so it is also drawn when the place lies up to 120 pixels
    // beside the tile or 30 above or below it.
    if (x < -120 || x > TILE_SIZE + 120 || y < -30 || y > TILE_SIZE + 30) continue;
    brush.font = `${isCity ? 600 : 500} ${size}px Kalvora`;
    writeText(brush, name, [x, y], { fill: colors.label, halo: colors.halo, width: 3.5 });
  }
}

type Ink = { fill: string; halo: string; width: number };

/**
 * The halo goes first, or its inner half would cover the letters. Font and alignment are the
 * caller's to set beforehand.
 */
function writeText(brush: Brush, text: string, [x, y]: UnitPoint, { fill, halo, width }: Ink) {
  brush.lineWidth = width;
  brush.lineJoin = 'round';
  brush.strokeStyle = halo;
  brush.strokeText(text, x, y);
  brush.fillStyle = fill;
  brush.fillText(text, x, y);
}
