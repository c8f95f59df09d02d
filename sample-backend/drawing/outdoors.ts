/*
 * Paints what lies around a house, from back to front on a sheet 600 wide and 400 high.
 * drawOutside picks one Light and hands it down with the brush and a single Chance, so the parts
 * share their colours and one run of random draws; an added or moved draw changes what is drawn
 * after it. Sky and land come first, then trees, the house, what stands before it, and last a veil
 * of light.
 */
import type { Chance } from '../world/chance';
import { type Brush, downwards, drawLine, fillBox, fillOval, fillShape, glass, SHEET, tone } from './brush';
import { HOUSES } from './houses';
import { LIGHTS, type Light } from './light';

export type HouseKind = keyof typeof HOUSES | 'plot';

export function drawOutside(brush: Brush, chance: Chance, kind: HouseKind, isGarden = false) {
  const light = chance.pick(LIGHTS);
  drawSky(brush, chance, light);
  drawLand(brush, chance, light);
  // A plot has no entry in HOUSES. drawPlot brings its own trees and glow, so nothing below may
  // run for it.
  if (kind === 'plot') {
    drawPlot(brush, chance, light);
    return;
  }
  for (const x of [chance.between(20, 90), chance.between(500, 585)]) {
    if (kind !== 'boat') drawTree(brush, chance, light, x, 300, chance.between(70, 130));
  }
  HOUSES[kind](brush, chance, light);
  if (isGarden) drawTerrace(brush, chance, light);
  else if (kind !== 'boat') drawFrontGarden(brush, chance, light, kind !== 'condo' && chance.happens(0.3));
  drawGlow(brush, light);
}

function drawSky(brush: Brush, chance: Chance, light: Light) {
  fillBox(brush, downwards(brush, 0, 290, ...light.sky), 0, 0, SHEET.width, 300);
  const sunX = chance.between(80, 520);
  const sunY = light.isDusk ? 225 : chance.between(40, 110);
  const glow = brush.createRadialGradient(sunX, sunY, 6, sunX, sunY, 170);
  glow.addColorStop(0, '#fffbe8cc');
  glow.addColorStop(0.18, '#fff4cf66');
  glow.addColorStop(1, '#fff4cf00');
  brush.fillStyle = glow;
  brush.fillRect(0, 0, SHEET.width, 300);
  const clouds = Math.floor(chance.between(1, 5));
  for (let index = 0; index < clouds; index++) {
    const x = chance.between(0, 600);
    const y = chance.between(30, 130);
    const size = chance.between(30, 70);
    for (const [dx, dy, scale] of CLOUD) {
      fillOval(brush, '#ffffff40', x + dx * size, y + dy * size, size * scale, size * scale * 0.45);
    }
  }
}

/**
 * Each row holds an offset to the right, one downwards and a scale, as shares of the cloud's size:
 * at size 50 the last row lies 10 right and 7 down. Where the translucent ovals overlap, the white
 * grows denser.
 */
const CLOUD = [
  [-0.7, 0.08, 1.1],
  [0, -0.06, 1.4],
  [0.75, 0.1, 1.2],
  [0.2, 0.14, 2],
] as const;

function drawLand(brush: Brush, chance: Chance, light: Light) {
  for (const [height, color] of [
    [chance.between(215, 245), tone(light.hill, 0.18)],
    [chance.between(240, 262), light.hill],
  ] as const) {
    const bend = chance.between(-34, 34);
    brush.fillStyle = color;
    brush.beginPath();
    brush.moveTo(0, height);
    brush.bezierCurveTo(200, height - bend, 400, height + bend, 600, height - bend / 2);
    // The shape runs down to 320, well below the start of the grass at 272, so no gap can open
    // under the hill.
    brush.lineTo(600, 320);
    brush.lineTo(0, 320);
    brush.fill();
  }
  // A row of treetops: the grass painted next starts at 272 and covers the lower part of these
  // ovals.
  for (let x = -10; x < 610; x += chance.between(14, 30)) {
    fillOval(brush, tone(light.hill, -0.22), x, 274, chance.between(24, 46), chance.between(22, 44));
  }
  fillBox(
    brush,
    downwards(brush, 270, 400, tone(light.grass, 0.1), tone(light.grass, -0.2)),
    0,
    272,
    600,
    128,
  );
}

function drawTree(brush: Brush, chance: Chance, light: Light, x: number, ground: number, height: number) {
  const leaf = tone(
    chance.pick(['#4f7d48', '#6b8f3e', '#3f6b50', '#8a9a3f', '#b5793a']),
    light.isDusk ? -0.45 : 0,
  );
  fillOval(brush, glass(light.shade, 0.22), x + 10, ground, height * 0.8, height * 0.12);
  drawLine(brush, tone('#6b4d38', light.isDusk ? -0.4 : 0), Math.max(height * 0.05, 3), [
    [x, ground],
    [x, ground - height * 0.6],
  ]);
  // Three in ten trees are stacked triangles, the lowest first. At height 100 the bottom one is 48
  // wide and spans 20 to 50 above the ground; the top one is 18 wide and spans 74 to 104.
  if (chance.happens(0.3)) {
    for (let layer = 0; layer < 4; layer++) {
      const width = height * (0.24 - layer * 0.05);
      const top = ground - height * (0.5 + layer * 0.18);
      fillShape(brush, tone(leaf, -0.1 + layer * 0.05), [
        [x - width, top + height * 0.3],
        [x, top],
        [x + width, top + height * 0.3],
      ]);
    }
    return;
  }
  for (const [dx, dy, size, amount] of CROWN) {
    fillOval(
      brush,
      tone(leaf, amount),
      x + dx * height,
      ground - dy * height,
      size * height,
      size * height * 0.92,
    );
  }
}

/**
 * Offsets and sizes are shares of the tree's height, and the last number is the amount for tone.
 * Later ovals cover earlier ones, so the order of the rows matters.
 */
const CROWN = [
  [-0.16, 0.58, 0.42, -0.16],
  [0.18, 0.6, 0.42, -0.1],
  [0, 0.74, 0.5, 0],
  [-0.07, 0.82, 0.28, 0.14],
] as const;

function drawPlot(brush: Brush, chance: Chance, light: Light) {
  for (const x of [chance.between(20, 120), chance.between(150, 260), chance.between(420, 580)]) {
    drawTree(brush, chance, light, x, 296 + chance.between(0, 14), chance.between(70, 150));
  }
  fillShape(brush, glass('#ffffff', 0.14), [
    [170, 306],
    [430, 306],
    [540, 384],
    [60, 384],
  ]);
  // These posts stand on the corners of the shape above and have to move with it.
  for (const [x, y] of [
    [170, 306],
    [430, 306],
    [540, 384],
    [60, 384],
  ] as const) {
    drawLine(brush, '#e6603c', 4, [
      [x, y],
      [x, y - 26],
    ]);
  }
  drawGlow(brush, light);
}

function drawFrontGarden(brush: Brush, chance: Chance, light: Light, hasFlag: boolean) {
  const hedge = tone('#4f7a45', light.isDusk ? -0.45 : 0);
  const gate = chance.between(250, 320);
  for (const [from, to] of [
    [-10, gate],
    [gate + 64, 610],
  ] as const) {
    fillBox(
      brush,
      downwards(brush, 338, 372, tone(hedge, 0.12), tone(hedge, -0.2)),
      from,
      340,
      to - from,
      30,
      9,
    );
    for (let x = from; x < to - 8; x += 17) fillOval(brush, tone(hedge, 0.1), x + 8, 342, 22, 14);
  }
  fillShape(brush, tone('#d8d0c0', light.isDusk ? -0.4 : 0), [
    [gate + 14, 318],
    [gate + 48, 318],
    [gate + 74, 400],
    [gate - 10, 400],
  ]);
  const flower = chance.pick(['#e2657a', '#f0c649', '#ffffff', '#8a6fc9', '#ef8a4f']);
  for (let index = 0; index < 46; index++) {
    const x = chance.between(0, 600);
    // Keeps the flowers off the path, which is widest at the bottom: a gate at 300 gives a path
    // from 290 to 374 there, and places between 286 and 378 are skipped without a substitute.
    if (x > gate - 14 && x < gate + 78) continue;
    fillOval(
      brush,
      glass(flower, light.isDusk ? 0.5 : 0.9),
      x,
      chance.between(374, 396),
      chance.between(3, 6),
    );
  }
  if (hasFlag) drawFlag(brush, chance.pick([70, 520]));
}

function drawTerrace(brush: Brush, chance: Chance, light: Light) {
  const wood = tone(chance.pick(['#b48a5e', '#9a7a5a', '#c2a27a']), light.isDusk ? -0.4 : 0);
  fillShape(brush, wood, [
    [90, 326],
    [510, 326],
    [600, 400],
    [0, 400],
  ]);
  // The square of the line number spreads the boards towards the viewer: the first lie at 327.2,
  // 330.8 and 336.8, the last at 384.8.
  for (let line = 1; line < 8; line++) fillBox(brush, '#00000020', 0, 326 + line * line * 1.2, 600, 1.5);
  fillOval(brush, '#00000030', 300, 372, 190, 18);
  fillBox(brush, '#f4f1ea', 226, 340, 148, 7, 3);
  for (const x of [240, 356]) fillBox(brush, '#cfcac0', x, 346, 5, 28);
  for (const x of [196, 386]) {
    fillBox(brush, '#3f474c', x, 334, 20, 34, 4);
    fillBox(brush, '#2c3236', x + 2, 366, 3, 12);
    fillBox(brush, '#2c3236', x + 15, 366, 3, 12);
  }
  const shade = chance.pick(['#e8e2d4', '#d96a4e', '#3f7f86', '#e6b84c']);
  drawLine(brush, '#ece7dc', 4, [
    [300, 342],
    [300, 236],
  ]);
  fillShape(brush, shade, [
    [206, 258],
    [300, 216],
    [394, 258],
  ]);
  fillShape(brush, tone(shade, -0.14), [
    [300, 216],
    [394, 258],
    [330, 258],
  ]);
  for (const x of [60, 540]) {
    fillBox(brush, '#b5694a', x - 14, 350, 28, 24, 3);
    for (const dx of [-10, 0, 10]) fillOval(brush, '#5f8f4c', x + dx, 342, 22, 26);
  }
}

function drawFlag(brush: Brush, x: number) {
  drawLine(brush, '#fbfaf6', 3, [
    [x, 340],
    [x, 150],
  ]);
  fillBox(brush, '#c8102e', x + 2, 154, 46, 32);
  fillBox(brush, '#ffffff', x + 16, 154, 6, 32);
  fillBox(brush, '#ffffff', x + 2, 167, 46, 6);
}

/**
 * Both colours are mostly transparent, so this goes over the finished picture and tints it;
 * painted earlier, it would miss what came later.
 */
function drawGlow(brush: Brush, light: Light) {
  const veil = brush.createLinearGradient(0, 0, 600, 400);
  veil.addColorStop(0, light.isDusk ? '#ff9d6a22' : '#fff6dc33');
  veil.addColorStop(1, '#1a2b3a22');
  brush.fillStyle = veil;
  brush.fillRect(0, 0, 600, 400);
}
