import { createCanvas, PngFilter } from '@napi-rs/canvas';
import type { Home } from '../world/world';
import { TILE_SIZE, type TilePlace, tileBox, tilePixels, toUnitPoint } from './mercator';

const SHARPNESS = 2;

/** The homes of one tile as dots on clear ground, to lie over the map. */
export async function drawHomeDots(homes: readonly Home[], tile: TilePlace, color: string): Promise<Buffer> {
  const canvas = createCanvas(TILE_SIZE * SHARPNESS, TILE_SIZE * SHARPNESS);
  const brush = canvas.getContext('2d');
  const toPixels = tilePixels(tile);
  const dot = drawDot(tile.zoom, color);
  // Dots of neighbouring tiles reach into this one.
  const [west, south, east, north] = tileBox(tile, 0.05);
  const drawn = new Set<number>();
  for (const { longitude, latitude } of homes) {
    if (longitude < west || longitude > east || latitude < south || latitude > north) continue;
    const [x, y] = toPixels(toUnitPoint([longitude, latitude]));
    const left = Math.round(x * SHARPNESS - dot.width / 2);
    const top = Math.round(y * SHARPNESS - dot.height / 2);
    // Seen from far away, most homes of a town lie on the same spot.
    const spot = left * 10_000 + top;
    if (drawn.has(spot)) continue;
    drawn.add(spot);
    brush.drawImage(dot, left, top);
  }
  // Packed quickly rather than tightly: maps ask for many tiles at once.
  return canvas.encode('png', { compressionLevel: 2, filters: PngFilter.None });
}

function drawDot(zoom: number, color: string) {
  const radius = Math.min(Math.max((zoom - 5) * 0.62, 1.3), 7) * SHARPNESS;
  const edge = (zoom > 9 ? 1.6 : 0.6) * SHARPNESS;
  const size = Math.ceil(2 * radius + edge) + 1;
  const dot = createCanvas(size, size);
  const brush = dot.getContext('2d');
  brush.arc(size / 2, size / 2, radius, 0, Math.PI * 2);
  brush.fillStyle = color;
  brush.fill();
  brush.lineWidth = edge;
  brush.strokeStyle = '#ffffff';
  brush.stroke();
  return dot;
}
