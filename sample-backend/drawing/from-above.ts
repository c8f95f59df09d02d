import { Chance } from '../world/chance';
import { type Brush, drawLine, fillBox, fillOval, fillShape, SHEET, tone } from './brush';
import type { HouseKind } from './outdoors';

/** From the north, east, south and west, and from right above. */
export type Direction = 'n' | 'e' | 's' | 'w' | 't';
const TURNS: Record<Direction, number> = { n: 0, e: 1, s: 2, w: 3, t: 0 };

const ROOFS = ['#a8523a', '#4d5358', '#7b7f80', '#8c4634', '#5f5148'];
const HOME = '#c4452e';
const GRASS = '#8fb070';
const WATER = '#5f8ca3';

/** The neighbourhood of a home as a plane sees it, the home itself in the middle. */
export function drawFromAbove(brush: Brush, houseID: string, kind: HouseKind, direction: Direction) {
  const chance = new Chance(`${houseID}/above`);
  fillBox(brush, GRASS, 0, 0, SHEET.width, SHEET.height);
  brush.save();
  brush.translate(SHEET.width / 2, SHEET.height / 2);
  if (direction !== 't') brush.scale(1, 0.72);
  brush.rotate((TURNS[direction] * Math.PI) / 2 + 0.35);
  const rise = direction === 't' ? 0 : 16;
  const { home, beside, across = beside } = NEIGHBOURHOODS[kind];

  for (let column = -5; column <= 5; column++) {
    for (let row = -5; row <= 5; row++) {
      const isHome = column === 0 && row === 0;
      const drawPlot = isHome ? home : row > 0 ? across : beside;
      brush.save();
      brush.translate(column * 122, row * 96 + (row > 0 ? 34 : 0));
      drawPlot(brush, chance, rise, isHome ? HOME : chance.pick(ROOFS));
      if (isHome) {
        brush.strokeStyle = '#ffffff';
        brush.lineWidth = 3;
        brush.strokeRect(-60, -46, 120, 92);
      }
      brush.restore();
    }
  }
  fillBox(brush, '#b9b8b3', -700, 52, 1400, 26);
  for (let x = -690; x < 700; x += 40) fillBox(brush, '#efeee9', x, 64, 18, 2);
  for (let x = -600; x < 600; x += chance.between(70, 190)) {
    fillBox(brush, chance.pick(['#d8513c', '#f4f4f2', '#2f3e4c', '#7f96a8']), x, 55, 20, 9, 3);
  }
  brush.restore();
}

/** Around the middle of a plot of 120 by 92. The lower edge lies on the road. */
type DrawPlot = (brush: Brush, chance: Chance, rise: number, roof: string) => void;

type Neighbourhood = {
  home: DrawPlot;
  /** On the same side of the road. */
  beside: DrawPlot;
  /** On its other side, where that looks different. */
  across?: DrawPlot;
};

const NEIGHBOURHOODS: Record<HouseKind, Neighbourhood> = {
  villa: { home: drawHouse, beside: drawHouse },
  holiday: { home: drawHouse, beside: drawHouse },
  terraced: { home: drawTerrace, beside: drawTerrace },
  condo: { home: drawBlock, beside: drawBlock },
  farm: { home: drawFarm, beside: drawField },
  plot: { home: drawGarden, beside: drawHouse },
  boat: { home: drawBoat, beside: drawBoat, across: drawBlock },
};

function drawHouse(brush: Brush, chance: Chance, rise: number, roof: string) {
  drawGarden(brush, chance);
  drawBuilding(brush, roof, rise * 0.6, 0, 0, chance.between(54, 74), chance.between(30, 42));
}

function drawGarden(brush: Brush, chance: Chance) {
  fillBox(brush, tone(GRASS, chance.between(-0.1, 0.16)), -60, -46, 120, 92);
  drawLine(brush, '#557d45', 4, [
    [-60, -46],
    [60, -46],
    [60, 46],
  ]);
  drawTrees(brush, chance, 3);
}

function drawTrees(brush: Brush, chance: Chance, count: number) {
  for (let tree = 0; tree < count; tree++) {
    const size = chance.between(12, 26);
    const x = chance.between(-52, 52);
    const y = chance.pick([-36, 34]);
    fillOval(brush, '#00000026', x + 4, y + 4, size);
    fillOval(brush, chance.pick(['#4f7d48', '#62904f', '#3f6b50']), x, y, size);
  }
}

/** Five houses wall to wall, each with a strip of garden. */
function drawTerrace(brush: Brush, chance: Chance, rise: number, roof: string) {
  drawTrees(brush, chance, 2);
  for (let house = -2; house <= 2; house++) {
    drawLine(brush, '#557d45', 2, [
      [house * 24 - 12, -44],
      [house * 24 - 12, 40],
    ]);
    drawBuilding(brush, tone(roof, house % 2 === 0 ? 0 : -0.12), rise * 0.6, house * 24, 0, 24, 38);
  }
}

/** Flats around a yard that they share with the houses behind. */
function drawBlock(brush: Brush, chance: Chance, rise: number, roof: string) {
  fillBox(brush, '#c9c6bd', -61, -48, 122, 96);
  fillBox(brush, tone(GRASS, chance.between(-0.1, 0.1)), -50, -42, 100, 44, 4);
  drawTrees(brush, chance, 2);
  drawBuilding(brush, roof, rise * 1.7, 0, 18 - rise, 122, 44);
  for (let y = 43 - rise; y < 34 + rise * 0.7; y += 9) {
    for (let x = -54; x < 54; x += 13) fillBox(brush, '#8fa3ad', x, y, 7, 5);
  }
  for (const x of [-36, 4, 40]) fillBox(brush, tone(roof, -0.35), x, 8 - rise, 7, 7);
}

/** Three wings around a yard, in the middle of its fields. */
function drawFarm(brush: Brush, chance: Chance, rise: number, roof: string) {
  drawField(brush, chance);
  fillBox(brush, '#cfc5ae', -44, -34, 88, 72, 6);
  drawBuilding(brush, '#7b7f80', rise * 0.6, -36, 4, 22, 60);
  drawBuilding(brush, '#5f5148', rise * 0.6, 36, 4, 22, 60);
  drawBuilding(brush, roof, rise * 0.6, 0, -26, 94, 26);
}

function drawField(brush: Brush, chance: Chance) {
  fillBox(brush, chance.pick(['#d3bf6c', '#b9b765', '#9db35a', '#86a85c', '#b39a6b']), -61, -48, 122, 96);
  for (let y = -40; y < 48; y += 8) fillBox(brush, '#00000012', -61, y, 122, 2);
}

/** Beside the quay, with a gangway to it. */
function drawBoat(brush: Brush, chance: Chance, rise: number, roof: string) {
  fillBox(brush, WATER, -62, -49, 124, 99);
  for (let wave = 0; wave < 5; wave++) {
    fillBox(
      brush,
      '#ffffff2e',
      chance.between(-58, 30),
      chance.between(-44, 40),
      chance.between(10, 28),
      2,
      1,
    );
  }
  fillBox(brush, '#b08a62', 24, 20, 8, 32);
  fillBox(brush, '#00000033', -38, -12, 88, 38, 12);
  fillBox(brush, '#e9e4d8', -44, -18, 88, 38, 12);
  drawBuilding(brush, roof, rise * 0.4, -4, 0, 58, 24);
}

/** By its middle. The roof has a light side and a dark one; the wall shows when seen from the side. */
function drawBuilding(
  brush: Brush,
  roof: string,
  wall: number,
  x: number,
  y: number,
  width: number,
  depth: number,
) {
  const [left, top, right, bottom] = [x - width / 2, y - depth / 2, x + width / 2, y + depth / 2];
  fillBox(brush, '#00000033', left + 7, top + 7, width, depth);
  fillBox(brush, '#f0ece2', left, top + wall, width, depth);
  fillShape(brush, tone(roof, 0.1), [
    [left, top],
    [right, top],
    [right, y],
    [left, y],
  ]);
  fillShape(brush, tone(roof, -0.14), [
    [left, y],
    [right, y],
    [right, bottom],
    [left, bottom],
  ]);
}
