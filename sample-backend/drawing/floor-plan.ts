import { type Brush, drawLine, fillBox, SHEET } from './brush';
import { Chance } from './chance';

const WALL = '#2f3a44';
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
  for (const [index, room] of rooms.entries()) drawRoom(brush, chance, room, ROOM_NAMES[index] ?? 'Værelse');
  brush.strokeStyle = WALL;
  brush.lineWidth = 9;
  brush.strokeRect(outline.x, outline.y, outline.width, outline.height);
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

function drawRoom(brush: Brush, chance: Chance, room: Room, name: string) {
  const { x, y, width, height } = room;
  brush.strokeStyle = WALL;
  brush.lineWidth = 5;
  brush.strokeRect(x, y, width, height);
  const doorX = x + width * chance.between(0.25, 0.7);
  drawLine(brush, TINTS[0] ?? '#ffffff', 6, [
    [doorX, y + height],
    [doorX + 24, y + height],
  ]);
  drawLine(brush, '#9aa4ab', 1.5, [
    [doorX, y + height],
    [doorX, y + height - 24],
  ]);
  brush.fillStyle = WALL;
  brush.textAlign = 'center';
  brush.textBaseline = 'middle';
  brush.font = `600 ${width > 90 ? 14 : 11}px Kalvora`;
  brush.fillText(name, x + width / 2, y + height / 2 - 8);
  brush.fillStyle = '#6d747a';
  brush.font = '500 11px Kalvora';
  brush.fillText(`${Math.round((width * height) / 1100)} m²`, x + width / 2, y + height / 2 + 9);
}
