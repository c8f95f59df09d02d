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
const SIZE = { width: 480, height: 192 };

/** Two letters under a roof: all that a very small square can hold. */
export async function drawChainLogo(name: string, { width, height }: Size): Promise<Buffer> {
  registerFonts();
  const canvas = createCanvas(width, height);
  const brush = canvas.getContext('2d');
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
  const words = name.split(/[^\p{L}]+/u).filter(Boolean);
  const letters = words.length > 1 ? words.map((word) => word[0]) : [name.slice(0, 2)];
  return letters.slice(0, 2).join('').toUpperCase();
}

/** The name beside a simple mark. */
export async function drawBankLogo(name: string, { width, height }: Size): Promise<Buffer> {
  registerFonts();
  const canvas = createCanvas(width, height);
  const brush = canvas.getContext('2d');
  brush.scale(width / SIZE.width, height / SIZE.height);
  const chance = new Chance(`logo ${name}`);
  const color = chance.pick(COLORS);
  fillBox(brush, '#ffffff', 0, 0, SIZE.width, SIZE.height);

  const mark = chance.pick(['house', 'circle', 'waves'] as const);
  if (mark === 'house') {
    fillShape(brush, color, [
      [24, 96],
      [72, 50],
      [120, 96],
      [120, 142],
      [24, 142],
    ]);
    fillBox(brush, '#ffffff', 62, 104, 20, 38);
  } else if (mark === 'circle') {
    fillOval(brush, color, 72, 96, 96);
    fillOval(brush, tone(color, 0.45), 84, 108, 52);
  } else {
    fillBox(brush, color, 24, 48, 96, 96, 20);
    for (const y of [78, 98, 118]) fillBox(brush, '#ffffff', 40, y, 64, 8, 4);
  }

  const lines = splitName(name);
  const size = lines.length > 1 ? 46 : 54;
  brush.fillStyle = color;
  brush.textBaseline = 'middle';
  for (const [index, line] of lines.entries()) {
    brush.font = `600 ${size}px Kalvora`;
    const share = Math.min(1, (SIZE.width - 160) / brush.measureText(line).width);
    brush.font = `600 ${size * share}px Kalvora`;
    brush.fillText(line, 144, 98 + (index - (lines.length - 1) / 2) * 54);
  }
  return canvas.encode('webp', 90);
}

function splitName(name: string) {
  const last = name.lastIndexOf(' ');
  return name.length > 11 && last > 0 ? [name.slice(0, last), name.slice(last + 1)] : [name];
}
