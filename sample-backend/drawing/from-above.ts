import { Chance } from '../world/chance';
import { type Brush, drawLine, fillBox, fillOval, fillShape, SHEET, tone } from './brush';

/** From the north, east, south and west, and from right above. */
export type Direction = 'n' | 'e' | 's' | 'w' | 't';
const TURNS: Record<Direction, number> = { n: 0, e: 1, s: 2, w: 3, t: 0 };

const ROOFS = ['#a8523a', '#4d5358', '#7b7f80', '#8c4634', '#5f5148'];

/** The neighbourhood of a home as a plane sees it, the home itself in the middle. */
export function drawFromAbove(brush: Brush, addressID: string, direction: Direction) {
  const chance = new Chance(`${addressID}/above`);
  fillBox(brush, '#8fb070', 0, 0, SHEET.width, SHEET.height);
  brush.save();
  brush.translate(SHEET.width / 2, SHEET.height / 2);
  if (direction !== 't') brush.scale(1, 0.72);
  brush.rotate((TURNS[direction] * Math.PI) / 2 + 0.35);
  const rise = direction === 't' ? 0 : 16;

  for (let column = -5; column <= 5; column++) {
    for (let row = -5; row <= 5; row++) {
      const x = column * 122;
      const y = row * 96 + (row > 0 ? 34 : 0);
      drawPlot(brush, chance, x, y, rise, column === 0 && row === 0);
    }
  }
  fillBox(brush, '#b9b8b3', -700, 52, 1400, 26);
  for (let x = -690; x < 700; x += 40) fillBox(brush, '#efeee9', x, 64, 18, 2);
  for (let x = -600; x < 600; x += chance.between(70, 190)) {
    fillBox(brush, chance.pick(['#d8513c', '#f4f4f2', '#2f3e4c', '#7f96a8']), x, 55, 20, 9, 3);
  }
  brush.restore();
}

function drawPlot(brush: Brush, chance: Chance, x: number, y: number, rise: number, isHome: boolean) {
  fillBox(brush, tone('#8fb070', chance.between(-0.1, 0.16)), x - 60, y - 46, 120, 92);
  drawLine(brush, '#557d45', 4, [
    [x - 60, y - 46],
    [x + 60, y - 46],
    [x + 60, y + 46],
  ]);
  for (let tree = 0; tree < 3; tree++) {
    const size = chance.between(12, 26);
    const treeX = x + chance.between(-52, 52);
    const treeY = y + chance.pick([-36, 34]);
    fillOval(brush, '#00000026', treeX + 4, treeY + 4, size);
    fillOval(brush, chance.pick(['#4f7d48', '#62904f', '#3f6b50']), treeX, treeY, size);
  }
  const width = chance.between(54, 74);
  const depth = chance.between(30, 42);
  const color = isHome ? '#c4452e' : chance.pick(ROOFS);
  fillBox(brush, '#00000033', x - width / 2 + 7, y - depth / 2 + 7, width, depth);
  fillBox(brush, '#f0ece2', x - width / 2, y - depth / 2 + rise * 0.6, width, depth);
  fillShape(brush, tone(color, 0.1), [
    [x - width / 2, y - depth / 2],
    [x + width / 2, y - depth / 2],
    [x + width / 2, y],
    [x - width / 2, y],
  ]);
  fillShape(brush, tone(color, -0.14), [
    [x - width / 2, y],
    [x + width / 2, y],
    [x + width / 2, y + depth / 2],
    [x - width / 2, y + depth / 2],
  ]);
  if (isHome) {
    brush.strokeStyle = '#ffffff';
    brush.lineWidth = 3;
    brush.strokeRect(x - 60, y - 46, 120, 92);
  }
}
