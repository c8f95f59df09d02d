import { createCanvas } from '@napi-rs/canvas';
import type { AddressType } from '@/api-client/enums';
import { Chance } from '../world/chance';
import { type Brush, SHEET } from './brush';
import { drawFloorPlan } from './floor-plan';
import { registerFonts } from './fonts';
import { type Direction, drawFromAbove } from './from-above';
import { chooseInterior, drawRoom, type RoomKind } from './indoors';
import { drawOutside, type HouseKind } from './outdoors';

export type Size = { width: number; height: number };

const ROOMS: readonly RoomKind[] = ['living', 'kitchen', 'bedroom', 'bathroom', 'dining', 'office', 'hall'];

const HOUSES: Record<AddressType, HouseKind> = {
  villa: 'villa',
  'terraced house': 'terraced',
  condo: 'condo',
  'holiday house': 'holiday',
  allotment: 'holiday',
  cooperative: 'condo',
  farm: 'farm',
  'full year plot': 'plot',
  'holiday plot': 'plot',
  'villa apartment': 'villa',
  'cattle farm': 'farm',
  'pig farm': 'farm',
  'plant farm': 'farm',
  forest: 'plot',
  'hobby farm': 'farm',
  special: 'villa',
  houseboat: 'boat',
};

/** What a photo shows: the flats of a house have rooms of their own, but the same front door. */
export type Sight = { homeID: string; houseID: string; type: AddressType };

/** The first photo shows the house, the others its rooms and its garden. A home always gets the same ones. */
export function drawPhoto({ homeID, houseID, type }: Sight, index: number, size: Size): Promise<Buffer> {
  const kind = HOUSES[type];
  // Galleries run longer than there are kinds of rooms: after the garden comes the next living room.
  const room = ROOMS[(index - 1) % (ROOMS.length + 1)];
  return drawSheet(size, (brush) => {
    if (index === 0) drawOutside(brush, new Chance(`${houseID}/house`), kind);
    else if (kind === 'plot') drawOutside(brush, new Chance(`${homeID}/${index}`), kind);
    else if (room) drawRoom(brush, new Chance(`${homeID}/${index}`), room, interiorOf(homeID));
    else drawOutside(brush, new Chance(`${houseID}/house`), kind, true);
  });
}

export function drawPlan(homeID: string, size: Size): Promise<Buffer> {
  registerFonts();
  return drawSheet(size, (brush) => drawFloorPlan(brush, homeID));
}

export function drawAerial({ houseID, type }: Sight, direction: Direction, size: Size): Promise<Buffer> {
  return drawSheet(size, (brush) => drawFromAbove(brush, houseID, HOUSES[type], direction));
}

function interiorOf(homeID: string) {
  return chooseInterior(new Chance(`${homeID}/interior`));
}

/** Cuts the picture around the middle of the sheet. */
function drawSheet({ width, height }: Size, draw: (brush: Brush) => void) {
  const canvas = createCanvas(width, height);
  const brush = canvas.getContext('2d');
  const scale = Math.max(width / SHEET.width, height / SHEET.height);
  brush.translate((width - SHEET.width * scale) / 2, (height - SHEET.height * scale) / 2);
  brush.scale(scale, scale);
  draw(brush);
  return canvas.encode('webp', width > 300 ? 82 : 76);
}
