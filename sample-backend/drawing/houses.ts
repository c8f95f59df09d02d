/*
 * Paints the front of a house around x = 300, with one function for each kind, found through a
 * table. Later shapes cover earlier ones, so a house mostly grows from its shadow over walls and
 * roof to windows and doors. The kinds share helpers for walls, roofs, windows and doors, which
 * take the daylight colours and adapt them to the light where it matters. Variety comes from the
 * chance handed in, so the number and order of draws are part of the result: one draw more changes
 * the details after it.
 */
import type { Chance } from '../world/chance';
import {
  type Brush,
  downwards,
  drawLine,
  fillBox,
  fillOval,
  fillShape,
  glass,
  type Point,
  SHEET,
  tone,
} from './brush';
import type { Light } from './light';

/** Every kind of house, in the middle of the sheet. */
export const HOUSES = {
  villa: drawVilla,
  terraced: drawTerraced,
  condo: drawCondo,
  holiday: drawHoliday,
  farm: drawFarm,
  boat: drawBoat,
} satisfies Record<string, (brush: Brush, chance: Chance, light: Light) => void>;

/**
 * The length of a palette counts in each pick, so a colour added here can repaint houses that
 * already have one.
 */
const WALLS = [
  '#b5533c',
  '#c98a5b',
  '#f2ead9',
  '#f7f5f0',
  '#d9b36c',
  '#8f9a9c',
  '#5d6b70',
  '#e6d3bd',
  '#a9432f',
  '#dfe5e2',
];
const ROOFS = ['#b4553a', '#4a4f55', '#6a6f73', '#8c4634', '#33383d', '#7d5a44'];
const DOORS = ['#2f5d62', '#7a2e2a', '#24405c', '#3d5a3c', '#c79a3b', '#22262a'];

/**
 * The place and size are those of the pane. The white frame reaches 3 further on each side, so
 * callers have to leave room for it.
 */
function drawWindow(
  brush: Brush,
  chance: Chance,
  light: Light,
  x: number,
  y: number,
  width: number,
  height: number,
) {
  // Three in four windows are lit at dusk. By day the second half is not evaluated and draws no
  // number, so the same seed leads to other details later on.
  const isLit = light.isDusk && chance.happens(0.75);
  const pane = isLit
    ? downwards(brush, y, y + height, '#ffe3a3', '#f7b95f')
    : downwards(brush, y, y + height, '#8fb2c4', '#dcebf0', '#5f7f90');
  fillBox(brush, '#fdfcf8', x - 3, y - 3, width + 6, height + 6, 2);
  fillBox(brush, pane, x, y, width, height);
  // A slanted gleam, for dark panes only, as light from within would drown it.
  if (!isLit) {
    fillShape(brush, '#ffffff33', [
      [x + width * 0.15, y],
      [x + width * 0.45, y],
      [x + width * 0.15, y + height],
      [x, y + height],
      [x, y + height * 0.4],
    ]);
  }
  fillBox(brush, '#fdfcf8', x + width / 2 - 1, y, 2, height);
  // Low windows, such as those in small dormers, go without a crossbar.
  if (height > 24) fillBox(brush, '#fdfcf8', x, y + height * 0.36, width, 2);
  fillBox(brush, '#00000022', x - 3, y + height + 3, width + 6, 2);
}

/**
 * Hangs from the ground line upwards and is half as wide as it is high, 26 for the usual 52. The
 * step below it reaches 5 under the ground.
 */
function drawDoor(brush: Brush, chance: Chance, x: number, ground: number, height = 52) {
  const color = chance.pick(DOORS);
  const width = height * 0.5;
  fillBox(brush, '#fdfcf8', x - 3, ground - height - 3, width + 6, height + 3);
  fillBox(
    brush,
    downwards(brush, ground - height, ground, tone(color, 0.12), color),
    x,
    ground - height,
    width,
    height,
  );
  fillBox(brush, '#e9f1f2cc', x + 5, ground - height + 6, width - 10, height * 0.28, 1);
  fillOval(brush, '#e0c27a', x + width - 5, ground - height * 0.45, 3);
  fillBox(brush, '#a7a39a', x - 8, ground, width + 16, 5, 1);
}

function drawWall(
  brush: Brush,
  color: string,
  light: Light,
  x: number,
  y: number,
  width: number,
  height: number,
  material: 'brick' | 'plaster' | 'boards',
) {
  // Darkened here, so callers pass the daylight colour; one darkened beforehand would turn too
  // dark.
  const base = light.isDusk ? tone(color, -0.32) : color;
  fillBox(brush, downwards(brush, y, y + height, tone(base, 0.06), tone(base, -0.08)), x, y, width, height);
  // The clip cuts off joints that run past the wall: at a height of 74 the last row of bricks
  // starts at 72 and would end at 78. Without the restore, everything drawn later would be cut to
  // this wall as well.
  brush.save();
  brush.beginPath();
  brush.rect(x, y, width, height);
  brush.clip();
  if (material === 'brick') {
    for (let row = 0; row * 6 < height; row++) {
      fillBox(brush, '#ffffff1c', x, y + row * 6, width, 1);
      // Odd rows start half a brick further in, so that the joints do not line up.
      for (let column = row % 2 ? 7 : 0; column < width; column += 14) {
        fillBox(brush, '#ffffff17', x + column, y + row * 6, 1, 6);
      }
    }
  }
  if (material === 'boards') {
    for (let column = 0; column < width; column += 9) fillBox(brush, '#00000020', x + column, y, 1.5, height);
  }
  brush.restore();
}

function drawRoof(brush: Brush, color: string, light: Light, points: readonly Point[]) {
  const base = light.isDusk ? tone(color, -0.35) : color;
  // The shading runs from the highest point to the lowest, whatever the shape. At least one point
  // is needed, or both ends become infinite.
  const heights = points.map(([, y]) => y);
  const top = Math.min(...heights);
  const bottom = Math.max(...heights);
  fillShape(brush, downwards(brush, top, bottom, tone(base, 0.1), tone(base, -0.14)), points);
  brush.save();
  brush.beginPath();
  // The first lineTo of a fresh path only sets its start, and the clip closes the outline by
  // itself.
  for (const [x, y] of points) brush.lineTo(x, y);
  brush.clip();
  // The rows of tiles cross the whole sheet and rely on the clip to stay on the roof.
  for (let y = top; y < bottom; y += 7) fillBox(brush, '#00000018', 0, y, SHEET.width, 1.5);
  brush.restore();
}

function drawVilla(brush: Brush, chance: Chance, light: Light) {
  const width = chance.between(250, 330);
  const left = 300 - width / 2 + chance.between(-20, 20);
  // The repeated 1 makes one floor twice as likely as two.
  const floors = chance.pick([1, 1, 2]);
  const height = floors === 2 ? 118 : 74;
  const ground = 312;
  const top = ground - height;
  const wall = chance.pick(WALLS);
  const roof = chance.pick(ROOFS);
  const material = chance.pick(['brick', 'plaster', 'brick'] as const);
  fillOval(brush, glass(light.shade, 0.28), left + width / 2 + 14, ground + 2, width + 60, 26);
  const hasWing = chance.happens(0.5);
  const wingWidth = width * 0.38;
  const isModern = chance.happens(0.25);
  const rise = isModern ? 14 : chance.between(52, 78);
  // The chimney comes before the roof, which then hides its foot: it reaches 28 below the ridge.
  if (!isModern) {
    fillBox(brush, tone(wall, -0.2), left + width * 0.7, top - rise - 12, 18, 40);
    fillBox(brush, tone(roof, -0.3), left + width * 0.7 - 2, top - rise - 15, 22, 5);
  }
  drawWall(brush, wall, light, left, top, width, height, material);
  if (isModern) {
    fillBox(brush, tone(roof, light.isDusk ? -0.4 : -0.1), left - 12, top - 12, width + 24, 14, 1);
    // The boards cover the left part of the upper floor, over the wall that is already there.
    if (floors === 2) drawWall(brush, '#9b7653', light, left, top, width * 0.42, height / 2, 'boards');
  } else {
    drawRoof(brush, roof, light, [
      [left - 14, top + 4],
      [left + 34, top - rise],
      [left + width - 34, top - rise],
      [left + width + 14, top + 4],
    ]);
    const dormers = chance.pick([0, 1, 2]);
    for (let index = 0; index < dormers; index++) {
      // A single dormer sits in the middle, two sit at 0.32 and 0.68 of the width. The 18 is half
      // a dormer.
      const x = left + width * (dormers === 1 ? 0.5 : 0.32 + index * 0.36) - 18;
      drawWall(brush, wall, light, x, top - rise * 0.62, 36, rise * 0.5, 'plaster');
      drawWindow(brush, chance, light, x + 7, top - rise * 0.55, 22, rise * 0.36);
      fillShape(brush, tone(roof, light.isDusk ? -0.45 : -0.12), [
        [x - 5, top - rise * 0.6],
        [x + 18, top - rise * 0.92],
        [x + 41, top - rise * 0.6],
      ]);
    }
  }
  // Next to a wing the door keeps to 0.52, which is clear of it on both sides. With a width of 250
  // it spans 130 to 156, while a left wing ends at 77 and a right one starts at 173.
  const doorX = left + width * (hasWing ? 0.52 : chance.pick([0.18, 0.46, 0.72]));
  // The wing sticks out 18 beyond the house. The side is drawn even for a house without a wing, so
  // this takes one number either way.
  const wingLeft = chance.happens(0.5) ? left - 18 : left + width - wingWidth + 18;
  const isBehindWing = (x: number) => hasWing && x + 34 > wingLeft && x < wingLeft + wingWidth + 4;
  for (let floor = 0; floor < floors; floor++) {
    const y = top + 16 + floor * 58;
    for (const share of [0.08, 0.28, 0.5, 0.7, 0.86]) {
      const x = left + width * share;
      // Floors count from the top, so the last one is at ground level and has to make room for the
      // door.
      const isAtDoor = floor === floors - 1 && Math.abs(x - doorX) < 36;
      if (!isAtDoor && !isBehindWing(x) && x + 30 < left + width)
        drawWindow(brush, chance, light, x, y, 28, 32);
    }
  }
  drawDoor(brush, chance, doorX, ground);
  if (hasWing) {
    // The wing starts 6 lower than the house and ends 4 below its ground line, which makes it
    // stand in front. It is painted after the windows and door for the same reason.
    const wingTop = ground - height + 6;
    drawWall(brush, tone(wall, 0.04), light, wingLeft, wingTop, wingWidth, ground - wingTop + 4, material);
    // A little less than the main roof, so the top of the wing stays below the ridge.
    const peak = isModern ? 6 : rise * 0.94;
    const gable: Point[] = [
      [wingLeft, wingTop],
      [wingLeft + wingWidth / 2, wingTop - peak],
      [wingLeft + wingWidth, wingTop],
    ];
    // The wall helper only paints rectangles, so the triangle gets its dusk colour here.
    fillShape(brush, light.isDusk ? tone(wall, -0.3) : tone(wall, 0.05), gable);
    drawLine(brush, tone(roof, light.isDusk ? -0.5 : -0.15), 8, [
      [wingLeft - 8, wingTop + 6],
      [wingLeft + wingWidth / 2, wingTop - peak - 2],
      [wingLeft + wingWidth + 8, wingTop + 6],
    ]);
    drawWindow(brush, chance, light, wingLeft + wingWidth / 2 - 27, ground - 52, 54, 38);
    // A modern wing has a peak of only 6, too low for a window.
    if (!isModern)
      drawWindow(brush, chance, light, wingLeft + wingWidth / 2 - 11, wingTop - peak * 0.45, 22, 24);
  }
}

function drawTerraced(brush: Brush, chance: Chance, light: Light) {
  const houses = 4;
  const width = 128;
  const ground = 312;
  const height = 104;
  const isUniform = chance.happens(0.5);
  const wall = chance.pick(WALLS);
  const roof = chance.pick(ROOFS);
  fillOval(brush, glass(light.shade, 0.25), 300, ground + 4, 620, 26);
  for (let index = 0; index < houses; index++) {
    // Four houses of 128 make 512, so the row runs from 44 to 556.
    const x = 300 - (houses * width) / 2 + index * width;
    // A uniform row only alternates the tone of one wall, a mixed one picks a wall for each house.
    const ownWall = isUniform ? tone(wall, index % 2 ? 0.05 : -0.02) : chance.pick(WALLS);
    const step = isUniform ? 0 : chance.between(-8, 10);
    // The step moves only the upper edge. A step of 10 puts it at 218, and the wall is then 94
    // high, so it still ends at 312.
    const top = ground - height + step;
    drawWall(brush, ownWall, light, x, top, width, height - step, chance.pick(['brick', 'plaster'] as const));
    drawRoof(brush, roof, light, [
      [x - 2, top + 2],
      [x + 10, top - 50],
      [x + width - 10, top - 50],
      [x + width + 2, top + 2],
    ]);
    // Painted after the roof, so its foot shows in front of the tiles.
    fillBox(brush, tone(ownWall, -0.3), x + width - 24, top - 66, 12, 26);
    drawWindow(brush, chance, light, x + 18, top + 12, 30, 30);
    drawWindow(brush, chance, light, x + 76, top + 12, 30, 30);
    drawWindow(brush, chance, light, x + 70, ground - 46, 40, 32);
    drawDoor(brush, chance, x + 22, ground, 46);
    fillBox(brush, '#00000018', x + width - 1, top, 2, height);
  }
}

function drawCondo(brush: Brush, chance: Chance, light: Light) {
  // Four, five or six floors, as the upper end is not reached.
  const floors = Math.floor(chance.between(4, 7));
  const width = chance.between(300, 400);
  // Four floors keep the height of five, 47.6, and make a lower house. Six shrink to about 39.7,
  // so the wall does not rise above y = 80.
  const floorHeight = 238 / Math.max(floors, 5);
  const ground = 318;
  const top = ground - floors * floorHeight;
  const left = 300 - width / 2;
  const wall = chance.pick(WALLS);
  const isOld = chance.happens(0.55);
  // Six to eight columns, each at least 46 wide. The gap then spreads them over the whole front.
  const columns = Math.floor(width / 46);
  const gap = width / columns;
  // The houses next door come first and reach 2 behind this one, so that no sky shows between
  // them.
  fillBox(
    brush,
    tone(chance.pick(WALLS), light.isDusk ? -0.45 : -0.06),
    left - 130,
    top + 30,
    132,
    ground - top - 30,
  );
  fillBox(
    brush,
    tone(chance.pick(WALLS), light.isDusk ? -0.45 : -0.1),
    left + width - 2,
    top + 14,
    140,
    ground - top - 14,
  );
  for (let floor = 0; floor < floors; floor++) {
    for (const x of [
      left - 110,
      left - 70,
      left - 30,
      left + width + 16,
      left + width + 56,
      left + width + 96,
    ]) {
      const y = top + 40 + floor * floorHeight;
      // Leaves out the lowest row, which would start at about ground level: with floors of 47.6,
      // only 7.6 above it.
      if (y + 20 < ground)
        fillBox(brush, light.isDusk ? '#ffd58a88' : '#dfeaee99', x, y, 18, floorHeight * 0.46, 1);
    }
  }
  drawWall(brush, wall, light, left, top, width, ground - top, isOld ? 'brick' : 'plaster');
  if (isOld) {
    drawRoof(brush, chance.pick(ROOFS), light, [
      [left - 6, top + 2],
      [left + 12, top - 30],
      [left + width - 12, top - 30],
      [left + width + 6, top + 2],
    ]);
    fillBox(brush, '#ffffff55', left - 4, top, width + 8, 5);
  } else {
    fillBox(brush, tone(wall, -0.4), left - 4, top - 7, width + 8, 8, 1);
  }
  for (let floor = 0; floor < floors; floor++) {
    const y = top + floor * floorHeight + floorHeight * 0.2;
    for (let column = 0; column < columns; column++) {
      const x = left + column * gap + gap * 0.24;
      // Every second column of a newer house, but not at ground level, which is the last floor in
      // this count.
      const hasBalcony = !isOld && column % 2 === 1 && floor < floors - 1;
      drawWindow(brush, chance, light, x, y, gap * 0.52, floorHeight * 0.56);
      if (hasBalcony) {
        fillBox(brush, '#00000022', x - 7, y + floorHeight * 0.62, gap * 0.52 + 14, 5);
        fillBox(
          brush,
          glass('#e8eef0', 0.75),
          x - 7,
          y + floorHeight * 0.34,
          gap * 0.52 + 14,
          floorHeight * 0.32,
          1,
        );
        if (chance.happens(0.5)) fillOval(brush, '#5c8a4c', x + gap * 0.4, y + floorHeight * 0.32, 12, 10);
      }
    }
  }
  // After the windows, because with seven columns it stands in front of the middle one.
  drawDoor(brush, chance, left + width / 2 - 14, ground, 44);
  fillBox(brush, light.isDusk ? '#565a63' : '#c9c6bd', 0, ground + 5, 600, 24);
  fillBox(brush, light.isDusk ? '#3c4049' : '#8f9196', 0, ground + 29, 600, 60);
}

function drawHoliday(brush: Brush, chance: Chance, light: Light) {
  const wall = chance.pick(['#3b3f42', '#2e4a46', '#7b3b32', '#f4f0e6', '#8a6d4f', '#41586b']);
  const width = chance.between(220, 290);
  const left = 300 - width / 2 + chance.between(-16, 16);
  const ground = 316;
  const height = 64;
  const top = ground - height;
  const peak = chance.between(54, 84);
  fillOval(brush, glass(light.shade, 0.28), left + width / 2 + 10, ground + 4, width + 70, 24);
  drawWall(brush, wall, light, left, top, width, height, 'boards');
  const isGable = chance.happens(0.55);
  if (isGable) {
    const face = light.isDusk ? tone(wall, -0.3) : tone(wall, 0.04);
    // Reaches 1 into the wall, so that no seam shows between the two.
    fillShape(brush, face, [
      [left, top + 1],
      [left + width / 2, top - peak],
      [left + width, top + 1],
    ]);
    drawLine(brush, '#f7f4ec', 7, [
      [left - 16, top + 10],
      [left + width / 2, top - peak - 4],
      [left + width + 16, top + 10],
    ]);
    drawWindow(brush, chance, light, left + width / 2 - 30, top - peak * 0.42, 60, peak * 0.34);
  } else {
    drawRoof(brush, chance.pick(['#6e7a58', '#3c4145', '#8c4634']), light, [
      [left - 18, top + 6],
      [left + 20, top - 40],
      [left + width - 20, top - 40],
      [left + width + 18, top + 6],
    ]);
  }
  // The two windows and the door share the front without touching. At a width of 220 they span 18
  // to 97, 114 to 138 and 158 to 198 from the left edge.
  drawWindow(brush, chance, light, left + 18, top + 12, width * 0.36, 44);
  drawDoor(brush, chance, left + width * 0.52, ground, 48);
  drawWindow(brush, chance, light, left + width * 0.72, top + 16, width * 0.18, 30);
  fillBox(brush, tone('#b08a62', light.isDusk ? -0.4 : 0), left - 26, ground, width + 52, 9, 1);
  // Grass in the foreground, drawn last. The blades grow from 348 to 318 at most, so they may
  // cover the edge of the terrace, which ends at 325, but not the wall, which ends at 316.
  for (let x = 0; x < 600; x += 9) {
    const height = chance.between(10, 30);
    drawLine(brush, glass(tone('#b9b06f', light.isDusk ? -0.4 : 0), 0.8), 1.6, [
      [x, 348],
      [x + chance.between(-6, 8), 348 - height],
    ]);
  }
}

/** On the water, which takes the place of the grass. */
function drawBoat(brush: Brush, chance: Chance, light: Light) {
  const water = tone('#6f9fb5', light.isDusk ? -0.45 : 0);
  const wall = chance.pick(['#3b3f42', '#f4f0e6', '#7b3b32', '#41586b', '#b08a62']);
  const width = chance.between(260, 320);
  const left = 300 - width / 2;
  const deck = 312;
  // One deck or two: the loop over the floors below runs once for 62 and twice for 112.
  const height = chance.pick([62, 112]);
  fillBox(brush, downwards(brush, 272, 400, tone(water, 0.25), tone(water, -0.2)), 0, 272, SHEET.width, 128);
  for (let wave = 0; wave < 60; wave++) {
    const y = chance.between(280, 396);
    // Waves get longer towards the viewer, from 10 at y = 280 to 68 at y = 396.
    fillBox(brush, '#ffffff30', chance.between(-20, 590), y, (y - 260) * 0.5, 2, 1);
  }
  // The wall's reflection, half as high and see-through, so the water has to be there already.
  fillBox(brush, glass(tone(wall, -0.3), 0.35), left - 20, deck + 26, width + 40, height * 0.5, 10);
  drawWall(brush, wall, light, left, deck - height, width, height, 'boards');
  for (let floor = deck - height; floor < deck - 40; floor += 56) {
    for (const share of [0.06, 0.28, 0.7, 0.86])
      drawWindow(brush, chance, light, left + width * share, floor + 12, width * 0.1, 30);
  }
  drawDoor(brush, chance, left + width * 0.52, deck, 46);
  fillBox(brush, light.isDusk ? '#3a3f45' : '#e9e4d8', left - 10, deck - height - 8, width + 20, 9, 2);
  // The hull comes after the door and hides the step that the door helper draws below the deck.
  fillShape(brush, light.isDusk ? '#22272c' : '#3c464d', [
    [left - 44, deck],
    [left + width + 44, deck],
    [left + width + 26, deck + 30],
    [left - 26, deck + 30],
  ]);
  // The railing is painted last, since it stands in front of windows and door.
  for (let x = left - 38; x < left + width + 44; x += 19) fillBox(brush, '#f4f1ea', x, deck - 20, 2, 20);
  fillBox(brush, '#f4f1ea', left - 40, deck - 21, width + 80, 2);
}

function drawFarm(brush: Brush, chance: Chance, light: Light) {
  const ground = 308;
  const roof = chance.pick(['#8c4634', '#5a4b3c', '#3c4145']);
  const wall = chance.pick(['#f7f5f0', '#f2ead9', '#a9432f', '#d9b36c']);
  // Left edge, width, height and rise of the roof. The second building starts at 232, before the
  // first ends at 250, and covers that corner because it comes later.
  for (const [left, width, height, rise] of [
    [60, 190, 58, 62],
    [232, 250, 66, 70],
  ] as const) {
    const top = ground - height;
    fillOval(brush, glass(light.shade, 0.22), left + width / 2, ground + 3, width + 40, 18);
    drawWall(brush, wall, light, left, top, width, height, 'plaster');
    drawRoof(brush, roof, light, [
      [left - 12, top + 6],
      [left + 10, top - rise],
      [left + width - 10, top - rise],
      [left + width + 12, top + 6],
    ]);
    // Stops 30 before the right edge, so a window of 22 and its frame still fit. That gives four
    // windows on the first building and five on the second.
    for (let x = left + 18; x < left + width - 30; x += 44)
      drawWindow(brush, chance, light, x, top + 16, 22, 24);
  }
  drawDoor(brush, chance, 340, ground, 46);
  // At dusk the colour is fixed and no number is drawn. The field lies over the foot of the right
  // building, so it comes after it.
  const field = light.isDusk ? '#6f6a45' : chance.pick(['#d8bf62', '#c3b05a', '#9db35a']);
  fillShape(brush, field, [
    [430, 300],
    [600, 292],
    [600, 352],
    [400, 330],
  ]);
  // The furrows start 4 apart on the left and end 7 apart on the right, so they fan out towards
  // the edge of the sheet.
  for (let row = 0; row < 9; row++) {
    drawLine(brush, '#00000014', 2, [
      [430 - row * 3, 300 + row * 4],
      [600, 293 + row * 7],
    ]);
  }
}
