import type { Locator, Page } from 'playwright-core';
import { pause } from './rest';

export type Place = { lat: number; lon: number };
export type Point = { x: number; y: number };

/** One tile of the ground tells where everything else lies: its zoom, column and row, and its box on the screen. */
type Tile = { zoom: number; column: number; row: number; left: number; top: number; size: number };

/** Where a place lies on the screen. */
export async function pointOf(map: Locator, { lat, lon }: Place): Promise<Point & { zoom: number }> {
  const { zoom, column, row, left, top, size } = await findTile(map);
  const sine = Math.sin((lat * Math.PI) / 180);
  const x = ((lon + 180) / 360) * 2 ** zoom;
  const y = (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * 2 ** zoom;
  return { x: left + (x - column) * size, y: top + (y - row) * size, zoom };
}

/** Which place lies at a point of the screen. */
export async function placeAt(map: Locator, point: Point): Promise<Place> {
  const { zoom, column, row, left, top, size } = await findTile(map);
  const x = ((point.x - left) / size + column) / 2 ** zoom;
  const y = ((point.y - top) / size + row) / 2 ** zoom;
  return { lat: (Math.atan(Math.sinh(Math.PI * (1 - 2 * y))) * 180) / Math.PI, lon: (x - 0.5) * 360 };
}

export async function middleOf(map: Locator): Promise<Point> {
  const { x, y, width, height } = (await map.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  return { x: x + width / 2, y: y + height / 2 };
}

/** Turns the wheel over the place, then pulls it to the middle. */
export async function zoomTo(page: Page, map: Locator, place: Place, zoom: number) {
  for (;;) {
    const point = await pointOf(map, place);
    if (point.zoom >= zoom) break;
    await page.mouse.move(point.x, point.y);
    await page.mouse.wheel(0, point.zoom + 3 < zoom ? -400 : -100);
    await pause(page, 400);
  }
  const point = await pointOf(map, place);
  const middle = await middleOf(map);
  await page.mouse.move(point.x, point.y);
  await page.mouse.down();
  await page.mouse.move(middle.x, middle.y, { steps: 5 });
  // Letting go while it moves would throw the map on.
  await pause(page, 200);
  await page.mouse.up();
}

function findTile(map: Locator): Promise<Tile> {
  return map.evaluate(async (element) => {
    const GROUND = /\/map\/(\d+)\/(\d+)\/(\d+)/;
    for (;;) {
      const isZooming = element.querySelector('.leaflet-zoom-anim');
      const tiles = Array.from(element.querySelectorAll<HTMLImageElement>('img.leaflet-tile'));
      const tile = tiles.findLast(({ src }) => GROUND.test(src));
      if (tile && !isZooming) {
        const [zoom = 0, column = 0, row = 0] = tile.src.match(GROUND)?.slice(1).map(Number) ?? [];
        const { left, top, width } = tile.getBoundingClientRect();
        // Tiles overlap a little.
        return { zoom, column, row, left, top, size: (width * 256) / tile.offsetWidth };
      }
      await new Promise(requestAnimationFrame);
    }
  });
}
