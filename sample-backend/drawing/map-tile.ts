import { dirname, join } from 'node:path';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import type { Brush } from './brush';
import { type Highway, type MapTown, planHighways } from './highways';
import { coasts } from './land';
import { patchesIn } from './landscape';
import {
  type Position,
  TILE_SIZE,
  type TilePlace,
  tileBox,
  tilePixels,
  toUnitPoint,
  type UnitPoint,
} from './mercator';

export type MapRoad = { name: string; points: readonly Position[] };
export type { MapTown } from './highways';

/** Sharp on the screens of phones. */
const SHARPNESS = 2;

const COLORS = {
  water: '#c4dfe9',
  shore: '#a9cddb',
  land: '#f6f4ee',
  wood: '#d3e4c5',
  town: '#e9e5dc',
  street: '#ffffff',
  streetEdge: '#d9d3c7',
  motorway: '#f6cf8b',
  motorwayEdge: '#dfae62',
  label: '#3b464c',
  streetLabel: '#6d747a',
} as const;

export type MapPainter = { drawTile: (tile: TilePlace) => Promise<Buffer> };

export function createMapPainter(towns: readonly MapTown[], roads: readonly MapRoad[]): MapPainter {
  registerFonts();
  const highways = planHighways(towns);
  const streets = sortIntoCells(roads);
  const labels = new Map<number, readonly TownLabel[]>();
  const labelsAt = (zoom: number) => {
    const held = labels.get(zoom) ?? placeLabels(towns, zoom);
    labels.set(zoom, held);
    return held;
  };

  return {
    async drawTile(tile) {
      const canvas = createCanvas(TILE_SIZE * SHARPNESS, TILE_SIZE * SHARPNESS);
      const brush = canvas.getContext('2d');
      brush.scale(SHARPNESS, SHARPNESS);
      const toPixels = tilePixels(tile);
      drawLand(brush, tile, toPixels);
      // The coast line is still the current path: nothing green or built-up may lie in the sea.
      brush.save();
      brush.clip();
      drawPatches(brush, tile, toPixels);
      drawTowns(brush, tile, toPixels, towns);
      brush.restore();
      drawHighways(brush, tile, toPixels, highways);
      const near = tile.zoom >= 13 ? streets(tileBox(tile, 0.6)) : [];
      drawStreets(brush, tile, toPixels, near);
      drawTownNames(brush, tile, toPixels, labelsAt(tile.zoom));
      return canvas.encode('png');
    },
  };
}

type ToPixels = (point: UnitPoint) => UnitPoint;

function drawLand(brush: Brush, tile: TilePlace, toPixels: ToPixels) {
  brush.fillStyle = COLORS.water;
  brush.fillRect(0, 0, TILE_SIZE, TILE_SIZE);
  const tiles = 2 ** tile.zoom;
  brush.beginPath();
  for (const { points, box } of coasts) {
    const [west, north, east, south] = box;
    const isNear =
      west * tiles < tile.x + 1.1 &&
      east * tiles > tile.x - 0.1 &&
      north * tiles < tile.y + 1.1 &&
      south * tiles > tile.y - 0.1;
    if (!isNear) continue;
    for (const [index, point] of points.entries()) {
      const [x, y] = toPixels(point);
      if (index === 0) brush.moveTo(x, y);
      else brush.lineTo(x, y);
    }
    brush.closePath();
  }
  brush.strokeStyle = COLORS.shore;
  brush.lineWidth = tile.zoom > 8 ? 3 : 1.5;
  brush.lineJoin = 'round';
  brush.stroke();
  brush.fillStyle = COLORS.land;
  brush.fill();
}

function drawTowns(brush: Brush, { zoom }: TilePlace, toPixels: ToPixels, towns: readonly MapTown[]) {
  if (zoom < 8) return;
  brush.fillStyle = COLORS.town;
  for (const { longitude, latitude, population } of towns) {
    const [x, y] = toPixels(toUnitPoint([longitude, latitude]));
    const radius = (Math.sqrt(population) / 17) * 2 ** (zoom - 9);
    if (x < -radius * 2 || y < -radius * 2 || x > TILE_SIZE + radius * 2 || y > TILE_SIZE + radius * 2)
      continue;
    brush.beginPath();
    brush.ellipse(x, y, radius * 1.25, radius, 0.4, 0, Math.PI * 2);
    brush.ellipse(x + radius * 0.7, y - radius * 0.5, radius * 0.7, radius * 0.6, 0, 0, Math.PI * 2);
    brush.ellipse(x - radius * 0.6, y + radius * 0.6, radius * 0.8, radius * 0.6, 0, 0, Math.PI * 2);
    brush.fill();
  }
}

function drawPatches(brush: Brush, tile: TilePlace, toPixels: ToPixels) {
  if (tile.zoom < 8) return;
  for (const { kind, outline } of patchesIn(tileBox(tile, 0.1))) {
    const points = outline.map(toPixels);
    const [startX, startY] = middle(points.at(-1), points[0]);
    brush.fillStyle = kind === 'lake' ? COLORS.water : COLORS.wood;
    brush.beginPath();
    brush.moveTo(startX, startY);
    for (const [index, point] of points.entries()) {
      const [endX, endY] = middle(point, points[(index + 1) % points.length]);
      brush.quadraticCurveTo(point[0], point[1], endX, endY);
    }
    brush.fill();
  }
}

function middle(one: UnitPoint = [0, 0], other: UnitPoint = [0, 0]): UnitPoint {
  return [(one[0] + other[0]) / 2, (one[1] + other[1]) / 2];
}

function drawHighways(brush: Brush, { zoom }: TilePlace, toPixels: ToPixels, highways: readonly Highway[]) {
  if (zoom < 7) return;
  brush.lineCap = 'round';
  const width = Math.min(Math.max((zoom - 5) * 0.62, 1), 9);
  for (const isEdge of [true, false]) {
    for (const { from, bend, to, isMotorway } of highways) {
      if (!isMotorway && zoom < 9) continue;
      const [startX, startY] = toPixels(from);
      const [endX, endY] = toPixels(to);
      const margin = 60 + Math.hypot(endX - startX, endY - startY) * 0.2;
      if (Math.max(startX, endX) < -margin || Math.min(startX, endX) > TILE_SIZE + margin) continue;
      if (Math.max(startY, endY) < -margin || Math.min(startY, endY) > TILE_SIZE + margin) continue;
      const own = isMotorway ? width : width * 0.75;
      brush.lineWidth = isEdge ? own + 1.6 : own;
      if (isMotorway) brush.strokeStyle = isEdge ? COLORS.motorwayEdge : COLORS.motorway;
      else brush.strokeStyle = isEdge ? COLORS.streetEdge : COLORS.street;
      brush.beginPath();
      brush.moveTo(startX, startY);
      brush.quadraticCurveTo(...toPixels(bend), endX, endY);
      brush.stroke();
    }
  }
}

function drawStreets(brush: Brush, { zoom }: TilePlace, toPixels: ToPixels, roads: readonly MapRoad[]) {
  const width = Math.min(1.4 * 1.55 ** (zoom - 13), 14);
  const lines = roads.map(({ name, points }) => ({
    name,
    points: points.map((position) => toPixels(toUnitPoint(position))),
  }));
  brush.lineCap = 'round';
  brush.lineJoin = 'round';
  for (const isEdge of [true, false]) {
    brush.strokeStyle = isEdge ? COLORS.streetEdge : COLORS.street;
    brush.lineWidth = isEdge ? width + 1.4 : width;
    for (const { points } of lines) {
      brush.beginPath();
      for (const [x, y] of points) brush.lineTo(x, y);
      brush.stroke();
    }
  }
  if (zoom < 15) return;
  brush.font = `500 ${zoom > 16 ? 11 : 9.5}px Kalvora`;
  brush.textAlign = 'center';
  brush.textBaseline = 'middle';
  for (const { name, points } of lines) {
    const half = Math.max(Math.floor(points.length / 2), 1);
    const before = points[half - 1];
    const after = points[half];
    if (!before || !after) continue;
    const length = Math.hypot(after[0] - before[0], after[1] - before[1]);
    if (points.length === 2 && length < brush.measureText(name).width) continue;
    const angle = Math.atan2(after[1] - before[1], after[0] - before[0]);
    const isUpsideDown = Math.abs(angle) > Math.PI / 2;
    brush.save();
    brush.translate(...middle(before, after));
    brush.rotate(isUpsideDown ? angle + Math.PI : angle);
    writeText(brush, name, 0, 0, COLORS.streetLabel, 2.5);
    brush.restore();
  }
}

type TownLabel = { name: string; place: UnitPoint; size: number; isCity: boolean };

/** Larger towns come first and keep smaller ones at a distance, the same way in every tile. */
function placeLabels(towns: readonly MapTown[], zoom: number): readonly TownLabel[] {
  const scale = TILE_SIZE * 2 ** zoom;
  const taken: [number, number, number, number][] = [];
  const labels: TownLabel[] = [];
  for (const { name, longitude, latitude, population } of [...towns].sort(
    (one, other) => other.population - one.population,
  )) {
    if (zoom < 7 && population < 45_000) break;
    const isCity = population > 40_000;
    const size = (isCity ? 14 : population > 12_000 ? 12 : 10.5) + (zoom > 11 ? 2 : 0);
    const place = toUnitPoint([longitude, latitude]);
    const [x, y] = [place[0] * scale, place[1] * scale];
    const reach = [name.length * size * 0.32 + 8, size * 0.9 + 4] as const;
    const box: [number, number, number, number] = [x - reach[0], y - reach[1], x + reach[0], y + reach[1]];
    if (taken.some((other) => overlaps(box, other))) continue;
    taken.push(box);
    labels.push({ name, place, size, isCity });
  }
  return labels;
}

function overlaps(one: readonly number[], other: readonly number[]) {
  const [west = 0, north = 0, east = 0, south = 0] = one;
  const [otherWest = 0, otherNorth = 0, otherEast = 0, otherSouth = 0] = other;
  return west < otherEast && east > otherWest && north < otherSouth && south > otherNorth;
}

function drawTownNames(brush: Brush, { zoom }: TilePlace, toPixels: ToPixels, labels: readonly TownLabel[]) {
  if (zoom > 15) return;
  brush.textAlign = 'center';
  brush.textBaseline = 'middle';
  for (const { name, place, size, isCity } of labels) {
    const [x, y] = toPixels(place);
    if (x < -120 || x > TILE_SIZE + 120 || y < -30 || y > TILE_SIZE + 30) continue;
    brush.font = `${isCity ? 600 : 500} ${size}px Kalvora`;
    writeText(brush, name, x, y, COLORS.label, 3.5);
  }
}

function writeText(brush: Brush, text: string, x: number, y: number, color: string, halo: number) {
  brush.lineWidth = halo;
  brush.lineJoin = 'round';
  brush.strokeStyle = '#fffffff0';
  brush.strokeText(text, x, y);
  brush.fillStyle = color;
  brush.fillText(text, x, y);
}

const STREET_CELL = 0.02;

/** Finds the roads near a box without looking at all of them. */
function sortIntoCells(roads: readonly MapRoad[]) {
  const cells = new Map<string, Set<MapRoad>>();
  for (const road of roads) {
    for (const [longitude, latitude] of road.points) {
      const key = `${Math.floor(longitude / STREET_CELL)}/${Math.floor(latitude / STREET_CELL)}`;
      const cell = cells.get(key) ?? new Set();
      cells.set(key, cell.add(road));
    }
  }
  return ([west, south, east, north]: readonly [number, number, number, number]) => {
    const found = new Set<MapRoad>();
    for (let column = Math.floor(west / STREET_CELL); column <= east / STREET_CELL; column++) {
      for (let row = Math.floor(south / STREET_CELL); row <= north / STREET_CELL; row++) {
        for (const road of cells.get(`${column}/${row}`) ?? []) found.add(road);
      }
    }
    return [...found];
  };
}

function registerFonts() {
  const folder = dirname(require.resolve('@expo-google-fonts/inter/package.json'));
  for (const file of ['500Medium/Inter_500Medium.ttf', '600SemiBold/Inter_600SemiBold.ttf']) {
    GlobalFonts.registerFromPath(join(folder, file), 'Kalvora');
  }
}
