import { createCanvas } from '@napi-rs/canvas';
import { SHEET } from './brush';
import { createChance } from './chance';
import { chooseInterior, drawRoom, type RoomKind } from './indoors';
import { drawOutside, type HouseKind } from './outdoors';

export type HomePicture = {
  /** The same home always gets the same pictures. */
  homeID: string;
  /** The first picture shows the house, the others its rooms and its garden. */
  index: number;
  kind: HouseKind;
  width: number;
  height: number;
};

const ROOMS: readonly RoomKind[] = ['living', 'kitchen', 'bedroom', 'bathroom', 'dining', 'office', 'hall'];

export async function drawHomePicture({ homeID, index, kind, width, height }: HomePicture): Promise<Buffer> {
  const canvas = createCanvas(width, height);
  const brush = canvas.getContext('2d');
  const scale = Math.max(width / SHEET.width, height / SHEET.height);
  brush.translate((width - SHEET.width * scale) / 2, (height - SHEET.height * scale) / 2);
  brush.scale(scale, scale);

  const chance = createChance(`${homeID}/${index}`);
  const room = ROOMS[(index - 1) % (ROOMS.length + 1)];
  if (index === 0 || kind === 'plot') drawOutside(brush, createChance(`${homeID}/house`), kind);
  else if (room) drawRoom(brush, chance, room, chooseInterior(createChance(`${homeID}/interior`)));
  else drawOutside(brush, createChance(`${homeID}/house`), kind, true);

  return canvas.encode('webp', width > 300 ? 82 : 76);
}
