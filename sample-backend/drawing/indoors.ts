/*
 * Paints one furnished room on a canvas, seen straight on with a back wall, two side walls, a
 * ceiling and a floor. The caller chooses one set of colours and passes it to drawRoom, which
 * settles mirroring and wall colour, paints the empty shell, hands over to the painter for the
 * room kind and finally lays light over the result. Nothing sorts by depth, so the order of calls
 * decides what covers what. Positions are mostly fixed numbers on a floor that reaches x 600 and y
 * 400, while variety comes from the chance passed along.
 */
import type { Chance } from '../world/chance';
import { type Brush, downwards, drawLine, fillBox, fillOval, fillShape, glass, SHEET, tone } from './brush';

export type RoomKind = 'living' | 'kitchen' | 'bedroom' | 'bathroom' | 'hall' | 'dining' | 'office';

/** What all rooms of one home share, so that a gallery shows one home and not seven. */
type Interior = { wall: string; floor: string; wood: string; accent: string; isTiled: boolean };

/**
 * The back wall, 380 wide and 200 high. Only drawShell reads these edges; the room painters repeat
 * 110, 490 and 262 as plain numbers, so moving an edge here leaves tiles, doors and furniture
 * behind.
 */
const BACK = { left: 110, right: 490, top: 62, bottom: 262 };

/**
 * The draws are taken in property order, so adding or moving one changes which draw the later
 * properties receive.
 */
export function chooseInterior(chance: Chance): Interior {
  return {
    wall: chance.pick(['#f3efe6', '#eef0ee', '#e7e3da', '#dfe6e4', '#f6f1e7', '#e9ddd0', '#d9e0d6']),
    floor: chance.pick(['#c79f72', '#d9bb8f', '#a97c50', '#8c6a4c', '#e0cdb0', '#b8aea2']),
    wood: chance.pick(['#b98754', '#8a5f3c', '#d6b48a', '#6d4c36', '#c9a273']),
    accent: chance.pick(['#3f6f73', '#c5694b', '#d9a441', '#5b6f8f', '#7d8f5a', '#a45a6a', '#2f4b5c']),
    isTiled: chance.happens(0.2),
  };
}

/**
 * The outer save and restore keep the mirroring from leaking into whatever is painted on the same
 * brush next.
 */
export function drawRoom(brush: Brush, chance: Chance, kind: RoomKind, interior: Interior) {
  const { wall, floor } = interior;
  const isMirrored = chance.happens(0.5);
  brush.save();
  // Flipped, a point at x lands at SHEET.width - x, so the painters can work as if nothing were
  // mirrored. The translation has to come first: the scale alone would put the room at negative x,
  // off the sheet.
  if (isMirrored) {
    brush.translate(SHEET.width, 0);
    brush.scale(-1, 1);
  }
  // A bathroom has a fixed wall colour and skips the draw; in other rooms one wall in four takes a
  // tint of the accent instead of the shared colour.
  const ownWall = kind === 'bathroom' ? '#edf1f1' : chance.happens(0.25) ? tone(interior.accent, 0.55) : wall;
  drawShell(brush, ownWall, kind === 'bathroom' ? '#b9bfc1' : floor, interior.isTiled || kind === 'bathroom');
  ROOMS[kind](brush, chance, { ...interior, wall: ownWall });
  // Comes after the furniture because it blends with what is already painted, and before the
  // restore so that the light is mirrored with the room.
  drawDaylight(brush);
  brush.restore();
}

/**
 * The Record type makes a new RoomKind fail to compile until it has a painter here. The painters
 * can be named before their definitions because function declarations are hoisted.
 */
const ROOMS: Record<RoomKind, (brush: Brush, chance: Chance, interior: Interior) => void> = {
  living: drawLiving,
  kitchen: drawKitchen,
  bedroom: drawBedroom,
  bathroom: drawBathroom,
  hall: drawHall,
  dining: drawDining,
  office: drawOffice,
};

/**
 * Paints ceiling, side walls, back wall and floor as shapes that share corners with BACK, then the
 * floor joints, and last the skirting line, which covers the seam between walls and floor.
 */
function drawShell(brush: Brush, wall: string, floor: string, isTiled: boolean) {
  const { left, right, top, bottom } = BACK;
  fillShape(brush, tone(wall, 0.5), [
    [0, 0],
    [600, 0],
    [right, top],
    [left, top],
  ]);
  fillShape(brush, tone(wall, -0.1), [
    [0, 0],
    [left, top],
    [left, bottom],
    [0, 350],
  ]);
  fillShape(brush, tone(wall, -0.05), [
    [600, 0],
    [right, top],
    [right, bottom],
    [600, 350],
  ]);
  fillBox(
    brush,
    downwards(brush, top, bottom, tone(wall, 0.15), wall),
    left,
    top,
    right - left,
    bottom - top,
  );
  fillShape(brush, downwards(brush, bottom, 400, tone(floor, 0.14), tone(floor, -0.1)), [
    [left, bottom],
    [right, bottom],
    [600, 350],
    [600, 400],
    [0, 400],
    [0, 350],
  ]);
  // Joints lie 28 apart at the back wall and 82 apart at the front edge, which gives the floor its
  // depth. Board 2 runs from x 356 to x 464; extended upwards, the lines would all meet at x 300,
  // near y 190.
  for (let board = -14; board <= 14; board++) {
    drawLine(brush, '#00000016', 1.2, [
      [300 + board * 28, bottom],
      [300 + board * 82, 400],
    ]);
  }
  if (isTiled) {
    // Cross joints turn the boards into tiles. Their gaps of 20, 28 and 38 widen towards the
    // viewer to match the perspective.
    for (const y of [276, 296, 324, 362]) fillBox(brush, '#00000014', 0, y, 600, 1.4);
  }
  drawLine(brush, tone(wall, 0.7), 4, [
    [0, 350],
    [left, bottom],
    [right, bottom],
    [600, 350],
  ]);
}

/**
 * Draws a window whose glass is the given rectangle. The frame reaches 5 beyond it on each side
 * and the sill 9 to the left and right, so callers must leave that much room.
 */
function drawView(brush: Brush, chance: Chance, x: number, y: number, width: number, height: number) {
  fillBox(brush, '#ffffff', x - 5, y - 5, width + 10, height + 10, 2);
  brush.save();
  brush.beginPath();
  brush.rect(x, y, width, height);
  // Houses, hills and trees are placed without regard for the edges, and the clip trims them to
  // the glass. Only the restore below lifts it again, so the sill, which lies outside the glass,
  // has to wait until after that.
  brush.clip();
  fillBox(brush, downwards(brush, y, y + height, '#a9d3ea', '#eef7f6'), x, y, width, height);
  const isTown = chance.happens(0.35);
  if (isTown) {
    // Starts 10 left of the glass so that the row looks cut off rather than lined up. A width of
    // 140 gives six houses, each 25 wide with a gap of 1, and each takes two draws.
    for (let roof = x - 10; roof < x + width; roof += 26) {
      const rise = chance.between(0.3, 0.6) * height;
      fillBox(brush, chance.pick(['#c98a6a', '#d9c3a5', '#a9b3b5']), roof, y + height - rise, 25, rise);
      fillShape(brush, '#8f5444', [
        [roof - 2, y + height - rise],
        [roof + 12, y + height - rise - 14],
        [roof + 27, y + height - rise],
      ]);
    }
  } else {
    fillOval(brush, '#a7c596', x + width * 0.3, y + height, width * 1.4, height * 0.7);
    for (let tree = 0; tree < 5; tree++) {
      const size = chance.between(0.25, 0.5) * height;
      fillOval(
        brush,
        chance.pick(['#6f9a5c', '#84a862', '#5b8757']),
        x + chance.next() * width,
        y + height * 0.8,
        size,
      );
    }
  }
  fillShape(brush, '#ffffff38', [
    [x, y + height],
    [x + width * 0.5, y],
    [x + width * 0.72, y],
    [x + width * 0.22, y + height],
  ]);
  brush.restore();
  // Bars split the glass into panes of roughly 52. A width of 140 rounds to 3 panes and gets two
  // bars; 84 rounds to 2 and gets one; below 78 there is a single pane and no bar.
  for (let pane = 1; pane < Math.round(width / 52); pane++) {
    fillBox(brush, '#ffffff', x + (width / Math.round(width / 52)) * pane - 2, y, 4, height);
  }
  fillBox(brush, '#f8f6f1', x - 9, y + height + 4, width + 18, 6, 1);
}

/**
 * Takes the same rectangle as drawView and should be called before it, because the curtains reach
 * slightly under the window frame. They end 30 below the glass.
 */
function drawCurtains(brush: Brush, color: string, x: number, y: number, width: number, height: number) {
  fillBox(brush, '#8b8378', x - 34, y - 16, width + 68, 3, 1);
  // Each side is four folds of 7, so the left curtain spans x - 30 to x - 2. Alternating tones
  // make the folds visible.
  for (const start of [x - 30, x + width + 4]) {
    for (let fold = 0; fold < 4; fold++) {
      const shade = fold % 2 ? tone(color, -0.08) : tone(color, 0.12);
      fillBox(brush, shade, start + fold * 7, y - 14, 7, height + 44);
    }
  }
}

/**
 * Here bottom is the lower rim of the shade, and the cord hangs from y 22, within the ceiling. The
 * shade is painted after the cord and starts a little higher than the cord ends, which hides the
 * joint.
 */
function drawPendant(brush: Brush, color: string, x: number, bottom: number, size: number) {
  drawLine(brush, '#4b4b4b', 1.4, [
    [x, 22],
    [x, bottom - size * 0.5],
  ]);
  // Both stops use the same colour and differ only in alpha, so the glow fades out without
  // changing hue. The square filled below is exactly as wide as the outer circle, so no hard edge
  // shows.
  const halo = brush.createRadialGradient(x, bottom, 2, x, bottom, size * 1.5);
  halo.addColorStop(0, '#fff1c488');
  halo.addColorStop(1, '#fff1c400');
  brush.fillStyle = halo;
  brush.fillRect(x - size * 1.5, bottom - size * 1.5, size * 3, size * 3);
  fillShape(brush, color, [
    [x - size * 0.16, bottom - size * 0.52],
    [x + size * 0.16, bottom - size * 0.52],
    [x + size * 0.55, bottom],
    [x - size * 0.55, bottom],
  ]);
  fillOval(brush, '#fff6d6', x, bottom, size * 0.9, size * 0.14);
}

/**
 * The pot stands with its foot at ground, which may be a floor, a table or a shelf. The height is
 * an upper limit: the upright leaf starts from 0.28 of it and adds 0.42 to 0.72, ending between
 * 0.70 and 1.00.
 */
function drawPlant(brush: Brush, chance: Chance, x: number, ground: number, height: number) {
  fillOval(brush, '#00000026', x, ground, height * 0.5, 8);
  fillShape(brush, chance.pick(['#e9e4da', '#b5694a', '#4b5358', '#d3b38a']), [
    [x - height * 0.14, ground - height * 0.28],
    [x + height * 0.14, ground - height * 0.28],
    [x + height * 0.1, ground],
    [x - height * 0.1, ground],
  ]);
  const leaf = chance.pick(['#4f7f4c', '#3f6f56', '#6c8f4a']);
  for (let index = 0; index < 11; index++) {
    // Leaf 5 points straight up, as canvas y grows downwards, and the others fan out in steps of
    // 0.26 radians to about 74 degrees on either side.
    const angle = -Math.PI / 2 + (index - 5) * 0.26;
    const length = height * chance.between(0.42, 0.72);
    const tipX = x + Math.cos(angle) * length * 0.8;
    const tipY = ground - height * 0.28 + Math.sin(angle) * length;
    brush.fillStyle = tone(leaf, index % 2 ? 0.12 : -0.05);
    brush.beginPath();
    // The leaves start just below the rim of the pot, at 0.26 against 0.28 of the height, so no
    // gap opens between the two.
    brush.moveTo(x, ground - height * 0.26);
    brush.quadraticCurveTo(tipX - 12, tipY + 12, tipX, tipY);
    brush.quadraticCurveTo(tipX + 14, tipY + 22, x + 2, ground - height * 0.26);
    brush.fill();
  }
}

/**
 * Hangs a framed abstract picture with its top left corner at x and y. The mount begins 3 inside
 * the frame and the picture 7 inside, so width and height must both exceed 14 for any picture to
 * remain.
 */
function drawArt(
  brush: Brush,
  chance: Chance,
  interior: Interior,
  x: number,
  y: number,
  width: number,
  height: number,
) {
  fillBox(brush, '#0000001c', x + 3, y + 4, width, height);
  fillBox(brush, chance.pick(['#2e2e2e', '#ffffff', interior.wood]), x, y, width, height, 1);
  fillBox(brush, '#faf7f0', x + 3, y + 3, width - 6, height - 6);
  brush.save();
  brush.beginPath();
  brush.rect(x + 7, y + 7, width - 14, height - 14);
  // The shapes below are scattered over the full frame size; the clip keeps them off the mount and
  // frame.
  brush.clip();
  const colors = [interior.accent, tone(interior.accent, 0.45), '#e3b65b', '#d98f6a', '#2f3e46'];
  fillBox(brush, tone(interior.accent, 0.75), x, y, width, height);
  for (let shape = 0; shape < 4; shape++) {
    fillOval(
      brush,
      glass(chance.pick(colors), 0.85),
      x + chance.next() * width,
      y + chance.next() * height,
      chance.between(0.3, 0.8) * width,
      chance.between(0.2, 0.7) * height,
    );
  }
  brush.restore();
}

/**
 * Lies at a fixed place on the floor, wider at the front to follow the perspective. Anything meant
 * to stand on it has to be painted afterwards.
 */
function drawRug(brush: Brush, color: string) {
  fillShape(brush, tone(color, 0.55), [
    [170, 306],
    [430, 306],
    [500, 380],
    [100, 380],
  ]);
  fillShape(brush, tone(color, 0.42), [
    [182, 312],
    [418, 312],
    [476, 373],
    [124, 373],
  ]);
}

/**
 * Paints from the wall towards the viewer: window and picture, rug, sofa, table, then plant and
 * lamp. The window starts at 270 or later, so even with curtains it stays clear of the picture,
 * which ends at 218 at most.
 */
function drawLiving(brush: Brush, chance: Chance, interior: Interior) {
  const windowX = chance.between(270, 320);
  if (chance.happens(0.7)) drawCurtains(brush, '#f1ece2', windowX, 84, 140, 118);
  drawView(brush, chance, windowX, 84, 140, 118);
  drawArt(brush, chance, interior, 142, 92, chance.pick([54, 76]), 74);
  drawRug(brush, chance.pick([interior.accent, '#8f8f88', '#c8a06a']));
  const sofa = chance.pick([interior.accent, '#8d9490', '#5c6468', '#c7b299', '#47606b']);
  fillOval(brush, '#00000033', 262, 314, 260, 18);
  fillBox(brush, tone(sofa, -0.1), 140, 216, 236, 66, 13);
  fillBox(brush, sofa, 150, 250, 108, 38, 8);
  fillBox(brush, tone(sofa, 0.05), 259, 250, 108, 38, 8);
  // The arms come after the seat cushions and overlap their outer ends by a few units, which makes
  // the cushions sit between them.
  fillBox(brush, tone(sofa, -0.16), 126, 238, 26, 68, 10);
  fillBox(brush, tone(sofa, -0.16), 364, 238, 26, 68, 10);
  fillBox(brush, tone(sofa, -0.2), 150, 284, 216, 20, 4);
  // The const assertion keeps each pair a tuple; without it x and color would both be typed as
  // string or number and fail to compile below.
  for (const [x, color] of [
    [166, '#f0e6d2'],
    [194, tone(interior.accent, 0.3)],
    [326, '#e0b35c'],
  ] as const) {
    fillBox(brush, color, x, 226, 34, 32, 8);
  }
  fillOval(brush, '#00000030', 270, 366, 170, 14);
  // The same oval drawn twice, 5 apart, leaves a darker rim that reads as the thickness of the
  // table top.
  fillOval(brush, tone(interior.wood, -0.2), 270, 344, 164, 40);
  fillOval(brush, interior.wood, 270, 339, 164, 40);
  fillBox(brush, '#f5f2ea', 236, 326, 38, 8, 1);
  fillBox(brush, interior.accent, 240, 320, 34, 7, 1);
  fillBox(brush, '#dfeaec', 300, 318, 12, 20, 4);
  drawPlant(brush, chance, 452, 312, chance.between(100, 150));
  drawPendant(brush, chance.pick(['#f7f4ec', '#2f3336', '#d98f5a', interior.accent]), 210, 82, 58);
}

/**
 * Builds the wall units first and the island in front of them last. The fronts and the worktop
 * colour are chosen once, so units and island match.
 */
function drawKitchen(brush: Brush, chance: Chance, interior: Interior) {
  const front = chance.pick(['#f7f6f2', '#3f4d52', '#6f8578', '#dfe3e0', interior.wood, '#2f4a55']);
  const top = chance.pick(['#e8e4dc', '#4a4a4a', interior.wood, '#f5f5f5']);
  fillBox(brush, tone(interior.accent, 0.78), 118, 150, 372, 50);
  for (let x = 118; x < 490; x += 18) fillBox(brush, '#ffffff88', x, 150, 1.4, 50);
  for (const y of [162, 175, 188]) fillBox(brush, '#ffffff88', 118, y, 372, 1.4);
  drawView(brush, chance, 248, 86, 104, 72);
  // Drawn once, before the loop, so that both sides of the window get the same kind of storage.
  const hasShelves = chance.happens(0.4);
  for (const [x, width] of [
    [118, 112],
    [372, 118],
  ] as const) {
    if (hasShelves) {
      fillBox(brush, interior.wood, x + 6, 118, width - 12, 5);
      // Items stand on the shelf at y 118, so a taller one starts higher. Six at a pitch of 16 end
      // at x + 103, just short of the narrower shelf's end at x + 106.
      for (let item = 0; item < 6; item++) {
        const height = chance.between(10, 22);
        fillBox(
          brush,
          chance.pick(['#f2ede2', interior.accent, '#cfd8d6', '#d99a6c']),
          x + 12 + item * 16,
          118 - height,
          11,
          height,
          3,
        );
      }
    } else {
      for (let door = 0; door < 2; door++) {
        fillBox(brush, tone(front, -0.04), x + (door * width) / 2, 66, width / 2 - 2, 72, 1);
        // Puts the handles on either side of the middle seam. With x 118 and width 112 they sit at
        // 162 and 180.
        fillBox(brush, '#9a9a94', x + (door * width) / 2 + (door ? 6 : width / 2 - 12), 124, 3, 9, 1);
      }
    }
  }
  fillBox(brush, top, 112, 198, 384, 8, 1);
  for (let door = 0; door < 6; door++) {
    fillBox(brush, downwards(brush, 206, 268, front, tone(front, -0.1)), 114 + door * 63, 207, 61, 60, 1);
    fillBox(brush, '#a8a49b', 132 + door * 63, 214, 26, 3, 1);
  }
  // The oven is laid over two of the six finished cupboard fronts, so it must follow that loop.
  fillBox(brush, '#25292b', 380, 212, 52, 48, 2);
  fillBox(brush, '#5d676b', 385, 224, 42, 28, 2);
  drawLine(brush, '#b8bcbd', 4, [
    [296, 198],
    [296, 174],
    [310, 174],
    [310, 182],
  ]);
  fillOval(brush, '#00000033', 300, 392, 380, 20);
  fillShape(brush, tone(top, 0.05), [
    [160, 300],
    [440, 300],
    [470, 322],
    [130, 322],
  ]);
  fillBox(brush, downwards(brush, 322, 400, front, tone(front, -0.16)), 138, 322, 324, 78, 1);
  // Divides the front of the island, 138 to 462, into three panels of 108.
  for (const x of [246, 354]) fillBox(brush, '#00000020', x, 326, 2, 74);
  fillOval(brush, '#e9e2d2', 240, 308, 62, 14);
  for (const [x, color] of [
    [226, '#d8513c'],
    [242, '#e8a33c'],
    [256, '#86a84a'],
  ] as const) {
    fillOval(brush, color, x, 301, 16);
  }
  drawPlant(brush, chance, 380, 312, 54);
  // The colour is drawn anew for each lamp, so the two may differ.
  for (const x of [230, 370]) drawPendant(brush, chance.pick(['#2f3336', interior.accent]), x, 92, 40);
}

/**
 * The window takes one side of the wall and the picture the other. The bed stays in the middle and
 * is layered from headboard to cover.
 */
function drawBedroom(brush: Brush, chance: Chance, interior: Interior) {
  const windowX = chance.pick([140, 366]);
  drawCurtains(brush, tone(interior.accent, 0.5), windowX, 88, 84, 96);
  drawView(brush, chance, windowX, 88, 84, 96);
  drawArt(brush, chance, interior, windowX === 140 ? 350 : 190, 88, 62, 62);
  const cover = chance.pick([tone(interior.accent, 0.2), '#e8e3d8', '#9fb0b3', '#d7b8a2', '#6f8290']);
  fillOval(brush, '#00000033', 300, 388, 360, 20);
  fillBox(brush, interior.wood, 190, 190, 220, 84, 8);
  fillBox(brush, tone(interior.wood, 0.1), 198, 198, 204, 70, 6);
  for (const x of [208, 306])
    fillBox(brush, downwards(brush, 222, 258, '#ffffff', '#e6e3dc'), x, 222, 86, 38, 12);
  fillShape(brush, downwards(brush, 252, 380, '#fbf9f4', '#e3ded3'), [
    [194, 254],
    [406, 254],
    [452, 376],
    [148, 376],
  ]);
  // Starts 34 below the top of the sheet, so a strip of the sheet shows as if folded back, and
  // runs lower to hide the rest.
  fillShape(brush, downwards(brush, 286, 382, tone(cover, 0.12), tone(cover, -0.12)), [
    [182, 288],
    [418, 288],
    [458, 382],
    [142, 382],
  ]);
  // Creases spread from the middle line at x 300: the one for 214 runs from about 223 at the top
  // to 188 at the foot.
  for (const x of [214, 268, 330, 386]) {
    drawLine(brush, '#0000000f', 5, [
      [300 + (x - 300) * 0.9, 292],
      [300 + (x - 300) * 1.3, 380],
    ]);
  }
  for (const x of [140, 424]) {
    fillBox(brush, tone(interior.wood, -0.08), x, 246, 40, 36, 3);
    fillBox(brush, '#f3ead6', x + 11, 214, 18, 18, 4);
    drawLine(brush, '#6f6a60', 2, [
      [x + 20, 232],
      [x + 20, 246],
    ]);
  }
  if (chance.happens(0.6)) drawPendant(brush, '#f7f2e6', 300, 76, 62);
}

/**
 * Basin and mirror are centred on x 255. The right side holds either a bath or a shower, never
 * both.
 */
function drawBathroom(brush: Brush, chance: Chance, interior: Interior) {
  const tile = chance.pick(['#dfe8e8', '#cfdcd9', '#f2f2ef', tone(interior.accent, 0.62), '#9fb0b0']);
  fillBox(brush, tile, 110, 130, 380, 132);
  for (let x = 110; x < 490; x += 24) fillBox(brush, '#ffffffaa', x, 130, 1.6, 132);
  for (let y = 130; y < 262; y += 22) fillBox(brush, '#ffffffaa', 110, y, 380, 1.6);
  fillBox(brush, interior.wood, 190, 210, 130, 40, 3);
  fillBox(brush, '#ffffff', 184, 200, 142, 12, 3);
  fillBox(brush, tone(interior.wood, -0.2), 254, 214, 2, 34);
  drawLine(brush, '#aab0b2', 4, [
    [255, 200],
    [255, 186],
    [266, 186],
  ]);
  const isRound = chance.happens(0.5);
  if (isRound) {
    fillOval(brush, '#c7b184', 255, 130, 96);
    fillOval(brush, '#e6f0f2', 255, 130, 88);
  } else {
    fillBox(brush, '#3b4044', 198, 82, 114, 92, 3);
    fillBox(brush, downwards(brush, 84, 172, '#eef5f6', '#c9d8db'), 201, 85, 108, 86, 2);
  }
  // One slanted highlight serves both mirror shapes, so it has to follow the choice above.
  fillShape(brush, '#ffffff66', [
    [232, 160],
    [268, 96],
    [280, 98],
    [244, 164],
  ]);
  if (chance.happens(0.5)) {
    fillOval(brush, '#00000026', 400, 356, 210, 18);
    fillBox(brush, downwards(brush, 268, 352, '#ffffff', '#d9dcdb'), 306, 270, 190, 82, 36);
    fillOval(brush, '#cfe3e6', 401, 274, 176, 20);
    drawLine(brush, '#aab0b2', 5, [
      [480, 272],
      [480, 240],
      [462, 240],
    ]);
  } else {
    // The last two hex digits are alpha: 66 is 40 percent, which lets the wall tiles show through
    // the shower glass.
    fillBox(brush, '#d6ecef66', 372, 70, 118, 216);
    fillBox(brush, '#8f999c', 370, 70, 3, 216);
    drawLine(brush, '#9aa2a5', 4, [
      [440, 190],
      [440, 92],
      [424, 92],
    ]);
    fillOval(brush, '#9aa2a5', 422, 95, 30, 6);
  }
  fillBox(brush, interior.accent, 134, 180, 30, 60, 2);
  fillBox(brush, tone(interior.accent, 0.25), 134, 196, 30, 6);
  drawPlant(brush, chance, 344, 204, 44);
  drawRug(brush, '#ffffff');
}

/**
 * Makes no random choice itself and only passes chance on to the plant. Halls with the same
 * interior therefore differ only in plant, wall tint and mirroring.
 */
function drawHall(brush: Brush, chance: Chance, interior: Interior) {
  fillBox(brush, '#ffffff', 242, 96, 116, 166);
  // The leaf leaves 8 of the frame visible at the sides and top but none below, since both end at
  // the floor line, 262.
  fillBox(brush, tone(interior.accent, 0.1), 250, 104, 100, 158, 1);
  for (const y of [114, 186]) fillBox(brush, '#ffffff2e', 262, y, 76, 60, 2);
  fillOval(brush, '#d9bd7a', 340, 190, 8);
  for (const x of [150, 168, 186, 204]) fillOval(brush, '#6d665c', x, 130, 5);
  fillBox(brush, '#40555f', 144, 130, 24, 76, 8);
  fillBox(brush, '#d5a24c', 178, 130, 22, 64, 8);
  fillBox(brush, interior.wood, 380, 206, 96, 7, 1);
  for (const x of [388, 464]) fillBox(brush, tone(interior.wood, -0.2), x, 212, 4, 52);
  fillOval(brush, interior.wood, 428, 146, 72);
  fillOval(brush, '#e4eef0', 428, 146, 64);
  // Its ground is 206, the top of the console, so the two numbers have to move together.
  drawPlant(brush, chance, 406, 206, 46);
  drawRug(brush, interior.accent);
  drawPendant(brush, '#f6f1e4', 300, 70, 50);
}

/**
 * The lamp comes before the table because its glow, 126 in radius around y 176, reaches down to
 * 302 and would otherwise wash over the table top.
 */
function drawDining(brush: Brush, chance: Chance, interior: Interior) {
  drawView(brush, chance, 180, 84, 240, 124);
  drawPendant(brush, chance.pick(['#f7f4ec', '#33383b', interior.accent]), 300, 176, 84);
  fillOval(brush, '#00000033', 300, 372, 420, 26);
  // Chairs on the far side. They end at y 280 and the table top starts at 272, so painting the
  // table afterwards tucks them behind it.
  for (const x of [190, 262, 338, 410]) {
    fillBox(brush, tone(interior.wood, -0.3), x - 20, 236, 40, 44, 9);
    fillBox(brush, tone(interior.wood, -0.1), x - 14, 242, 28, 30, 6);
  }
  fillShape(brush, downwards(brush, 270, 318, tone(interior.wood, 0.16), interior.wood), [
    [150, 272],
    [450, 272],
    [500, 318],
    [100, 318],
  ]);
  fillBox(brush, tone(interior.wood, -0.22), 100, 318, 400, 8);
  for (const x of [122, 470]) fillBox(brush, tone(interior.wood, -0.3), x, 326, 9, 54);
  for (const x of [200, 400]) {
    fillOval(brush, '#ffffff', x, 296, 52, 14);
    fillOval(brush, '#e8e4da', x, 296, 36, 9);
  }
  drawPlant(brush, chance, 300, 300, 70);
}

/**
 * Window, shelves and picture share the wall without overlapping; then come the desk with its
 * screen and, in front of them, the chair.
 */
function drawOffice(brush: Brush, chance: Chance, interior: Interior) {
  drawView(brush, chance, 250, 88, 120, 84);
  for (const y of [96, 134]) {
    fillBox(brush, interior.wood, 396, y + 26, 84, 5);
    for (let book = 0; book < 8; book++) {
      // Books stay under 25 high, while the two shelves lie 38 apart, so the lower row never
      // touches the upper board.
      const height = chance.between(16, 25);
      fillBox(
        brush,
        chance.pick([interior.accent, '#d9a441', '#40555f', '#c26b52', '#e8e0d0']),
        400 + book * 9,
        y + 26 - height,
        8,
        height,
      );
    }
  }
  drawArt(brush, chance, interior, 146, 90, 72, 90);
  fillOval(brush, '#00000030', 300, 342, 300, 18);
  fillBox(brush, interior.wood, 170, 230, 270, 10, 2);
  for (const x of [180, 424]) fillBox(brush, tone(interior.wood, -0.25), x, 240, 6, 94);
  fillBox(brush, '#2a2f33', 254, 178, 92, 48, 3);
  fillBox(brush, tone(interior.accent, 0.5), 258, 182, 84, 40, 1);
  fillBox(brush, '#2a2f33', 294, 224, 12, 7);
  fillBox(brush, '#3c4448', 270, 262, 60, 62, 14);
  drawLine(brush, '#2c3236', 5, [
    [300, 322],
    [300, 358],
  ]);
  drawLine(brush, '#2c3236', 4, [
    [272, 364],
    [300, 354],
    [328, 364],
  ]);
  drawPlant(brush, chance, 410, 230, 52);
}

/**
 * Tints the finished room with a patch of sun on the floor and a glow that darkens towards the
 * edges. The patch has a fixed place and does not follow the window.
 */
function drawDaylight(brush: Brush) {
  brush.save();
  // Blends each fill with the pixels beneath instead of covering them. The restore at the end
  // brings back normal painting.
  brush.globalCompositeOperation = 'soft-light';
  fillShape(brush, '#fff3cf99', [
    [250, 262],
    [420, 262],
    [560, 400],
    [300, 400],
  ]);
  const veil = brush.createRadialGradient(330, 150, 40, 300, 200, 400);
  veil.addColorStop(0, '#fffdf255');
  veil.addColorStop(1, '#2a323a66');
  brush.fillStyle = veil;
  brush.fillRect(0, 0, SHEET.width, SHEET.height);
  brush.restore();
}
