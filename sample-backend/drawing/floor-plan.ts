/*
 * Draws an invented floor plan that follows from the home's ID, as the cuts between rooms are the
 * only thing left to chance. The outline is cut in two again and again, and the rooms are sorted
 * by size, so that tints and names go by rank. Painting runs from the floors over walls, doors and
 * names to the outer wall and its windows. Doors and windows are white strokes over dark walls, so
 * they have to come after them.
 */
import { Chance } from '../world/chance';
import { type Brush, drawLine, fillBox, SHEET } from './brush';

const WALL = '#2f3a44';
/**
 * From the largest room to the smallest, in step with the sorted rooms.
 */
const ROOM_NAMES = ['Stue', 'Køkken', 'Værelse', 'Soveværelse', 'Bad', 'Entré', 'Kontor', 'Bryggers'];
const TINTS = ['#f4efe6', '#e9f0ee', '#f2e9e2', '#eaeef4', '#e4eef2', '#f0efe9', '#eef1e4', '#f3edf0'];

type Room = { x: number; y: number; width: number; height: number };

export function drawFloorPlan(brush: Brush, homeID: string) {
  const chance = new Chance(`${homeID}/plan`);
  fillBox(brush, '#ffffff', 0, 0, SHEET.width, SHEET.height);
  const outline = { x: 100, y: 50, width: 400, height: 300 };
  const rooms = split(outline, 3, chance).sort((one, other) => areaOf(other) - areaOf(one));
  for (const [index, room] of rooms.entries()) {
    fillBox(brush, TINTS[index % TINTS.length] ?? '#ffffff', room.x, room.y, room.width, room.height);
  }
  brush.strokeStyle = WALL;
  brush.lineWidth = 5;
  for (const { x, y, width, height } of rooms) brush.strokeRect(x, y, width, height);
  for (const door of doorsBetween(rooms)) drawDoor(brush, door);
  for (const [index, room] of rooms.entries()) nameRoom(brush, room, ROOM_NAMES[index] ?? 'Værelse');
  brush.lineWidth = 9;
  brush.strokeStyle = WALL;
  brush.strokeRect(outline.x, outline.y, outline.width, outline.height);
  // The windows are 5 thick on a wall of 9, which leaves a dark line of 2 on either side. The
  // first lies around x = 100 + 400 × 0.18 = 172, from 150 to 194.
  for (const share of [0.18, 0.52, 0.8]) {
    const x = outline.x + outline.width * share;
    for (const y of [outline.y, outline.y + outline.height]) {
      drawLine(brush, '#ffffff', 5, [
        [x - 22, y],
        [x + 22, y],
      ]);
    }
  }
}

function split(room: Room, times: number, chance: Chance): Room[] {
  // Two cuts leave at least 120,000 × 0.38 × 0.38 = 17,328, which is above the limit, so three
  // rounds give eight rooms.
  if (times === 0 || areaOf(room) < 14_000) return [room];
  const share = chance.between(0.4, 0.62);
  const { x, y, width, height } = room;
  const parts: Room[] =
    width > height
      ? [
          { x, y, width: width * share, height },
          { x: x + width * share, y, width: width * (1 - share), height },
        ]
      : [
          { x, y, width, height: height * share },
          { x, y: y + height * share, width, height: height * (1 - share) },
        ];
  return parts.flatMap((part) => split(part, times - 1, chance));
}

function areaOf({ width, height }: Room) {
  return width * height;
}

type Door = { x: number; y: number; isUpright: boolean };

const DOOR_WIDTH = 24;

/** As many as it takes to get from the first room into all others. */
function doorsBetween([first, ...others]: readonly Room[]): Door[] {
  const reached = first ? [first] : [];
  const doors: Door[] = [];
  // Every round finds the way into at least one more room.
  for (let rounds = others.length; rounds > 0; rounds--) {
    for (const room of others) {
      if (reached.includes(room)) continue;
      // Rooms without a common wall drop out of the list, and the first room already reached that
      // has one gets the door.
      const [door] = reached.flatMap((other) => doorBetween(room, other) ?? []);
      if (!door) continue;
      doors.push(door);
      reached.push(room);
    }
  }
  return doors;
}

/** In the middle of the wall that two rooms share. */
function doorBetween(one: Room, other: Room): Door | undefined {
  const [west, east] = [Math.max(one.x, other.x), Math.min(one.x + one.width, other.x + other.width)];
  const [north, south] = [Math.max(one.y, other.y), Math.min(one.y + one.height, other.y + other.height)];
  const [width, height] = [east - west, south - north];
  // Neighbours overlap by about 0 one way and by the length of their wall the other way. The -1
  // forgives rounding in the cuts, and a wall shorter than 36 gets no door.
  if (Math.min(width, height) < -1 || Math.max(width, height) < DOOR_WIDTH * 1.5) return undefined;
  return { x: (west + east) / 2, y: (north + south) / 2, isUpright: height > width };
}

function drawDoor(brush: Brush, { x, y, isUpright }: Door) {
  brush.save();
  brush.translate(x, y);
  if (isUpright) brush.rotate(Math.PI / 2);
  const half = DOOR_WIDTH / 2;
  fillBox(brush, '#ffffff', -half, -3, DOOR_WIDTH, 6);
  drawLine(brush, '#9aa4ab', 1.5, [
    [-half, 0],
    [-half, -DOOR_WIDTH],
  ]);
  brush.restore();
}

function nameRoom(brush: Brush, { x, y, width, height }: Room, name: string) {
  brush.fillStyle = WALL;
  brush.textAlign = 'center';
  brush.textBaseline = 'middle';
  // The typeface has to be registered before this, as drawPlan does.
  brush.font = `600 ${width > 90 ? 14 : 11}px Kalvora`;
  brush.fillText(name, x + width / 2, y + height / 2 - 8);
  brush.fillStyle = '#6d747a';
  brush.font = '500 11px Kalvora';
  // The whole outline comes to 120,000 / 1100, about 109 m².
  brush.fillText(`${Math.round((width * height) / 1100)} m²`, x + width / 2, y + height / 2 + 9);
}
