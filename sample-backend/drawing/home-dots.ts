import { createCanvas } from '@napi-rs/canvas';
import type { Home } from '../world/world';
import { TILE_SIZE, type TilePlace, tileBox, tilePixels, toUnitPoint } from './mercator';

const SHARPNESS = 2;

/** The homes of one tile as dots on clear ground, to lie over the map. */
export async function drawHomeDots(homes: readonly Home[], tile: TilePlace, color: string): Promise<Buffer> {
  const canvas = createCanvas(TILE_SIZE * SHARPNESS, TILE_SIZE * SHARPNESS);
  const brush = canvas.getContext('2d');
  brush.scale(SHARPNESS, SHARPNESS);
  const toPixels = tilePixels(tile);
  // Dots of neighbouring tiles reach into this one.
  const [west, south, east, north] = tileBox(tile, 0.05);
  const radius = Math.min(Math.max((tile.zoom - 5) * 0.62, 1.3), 7);
  brush.lineWidth = tile.zoom > 9 ? 1.6 : 0.6;
  brush.strokeStyle = '#ffffff';
  brush.fillStyle = color;
  for (const { longitude, latitude } of homes) {
    if (longitude < west || longitude > east || latitude < south || latitude > north) continue;
    const [x, y] = toPixels(toUnitPoint([longitude, latitude]));
    brush.beginPath();
    brush.arc(x, y, radius, 0, Math.PI * 2);
    brush.fill();
    brush.stroke();
  }
  return canvas.encode('png');
}
