/*
 * Draws logos from nothing but a name. The name seeds a Chance, which picks the colour and, for
 * banks, the mark, so a name gets the same logo each time. Both functions register the fonts
 * before any text is measured or drawn, and answer with webp bytes.
 */
import { createCanvas } from '@napi-rs/canvas';
import { Chance } from '../world/chance';
import { fillBox, fillOval, fillShape, tone } from './brush';
import { registerFonts } from './fonts';
import type { Size } from './home-picture';

const COLORS = [
  '#0f4c5c',
  '#9a031e',
  '#2d6a4f',
  '#3d348b',
  '#b5651d',
  '#1d3557',
  '#6a4c93',
  '#00798c',
  '#5f0f40',
];

/** Two letters under a roof: all that a very small square can hold. */
export async function drawChainLogo(name: string, { width, height }: Size): Promise<Buffer> {
  registerFonts();
  const canvas = createCanvas(width, height);
  const brush = canvas.getContext('2d');
  // From here on coordinates run from 0 to 100 whatever the size asked for; a size that is not
  // square stretches the drawing.
  brush.scale(width / 100, height / 100);
  const color = new Chance(`logo ${name}`).pick(COLORS);
  fillBox(brush, color, 0, 0, 100, 100);
  fillShape(brush, tone(color, 0.55), [
    [18, 40],
    [50, 14],
    [82, 40],
    [74, 40],
    [50, 21],
    [26, 40],
  ]);
  brush.fillStyle = '#ffffff';
  brush.font = '600 44px Kalvora';
  brush.textAlign = 'center';
  brush.textBaseline = 'middle';
  brush.fillText(initialsOf(name), 50, 66);
  return canvas.encode('webp', 90);
}

function initialsOf(name: string) {
  // "Hus & Have" splits at everything that is no letter and gives HH. A name of one word gives its
  // first two characters instead, so "Nordhus" becomes NO.
  const words = name.split(/[^\p{L}]+/u).filter(Boolean);
  const letters = words.length > 1 ? words.map((word) => word[0]) : [name.slice(0, 2)];
  return letters.slice(0, 2).join('').toUpperCase();
}

/** The name beside a simple mark, without a margin: the app gives it little height. */
export async function drawBankLogo(name: string): Promise<Buffer> {
  registerFonts();
  const font = '600 70px Kalvora';
  // The canvas needs its width before it exists, so a throwaway one measures the name. It must
  // have the same font, or the width would not fit the text.
  const ruler = createCanvas(1, 1).getContext('2d');
  ruler.font = font;
  const canvas = createCanvas(TEXT_LEFT + Math.ceil(ruler.measureText(name).width), BANK_LOGO_HEIGHT);
  const brush = canvas.getContext('2d');
  const chance = new Chance(`logo ${name}`);
  const color = chance.pick(COLORS);

  const mark = chance.pick(['house', 'circle', 'waves'] as const);
  if (mark === 'house') {
    fillShape(brush, color, [
      [0, 48],
      [48, 2],
      [96, 48],
      [96, 94],
      [0, 94],
    ]);
    fillBox(brush, '#ffffff', 38, 56, 20, 38);
  } else if (mark === 'circle') {
    fillOval(brush, color, 48, 48, 96);
    fillOval(brush, tone(color, 0.45), 60, 60, 52);
  } else {
    fillBox(brush, color, 0, 0, 96, 96, 20);
    for (const y of [30, 50, 70]) fillBox(brush, '#ffffff', 16, y - 4, 64, 8, 4);
  }

  brush.fillStyle = color;
  brush.font = font;
  brush.textBaseline = 'middle';
  brush.fillText(name, TEXT_LEFT, 50);
  return canvas.encode('webp', 90);
}

const BANK_LOGO_HEIGHT = 96;
/**
 * House and waves end at 96, which leaves 20 pixels before the name.
 */
const TEXT_LEFT = 116;
