/*
 * Shared helpers for drawing on a canvas. Those that paint set their own colour and begin a new
 * path, so nothing from an earlier shape is painted again; the style they set stays on the brush.
 * The others prepare colours to hand to them.
 */
import type { SKRSContext2D } from '@napi-rs/canvas';

/** Every scene is composed on this sheet and then cut to the wanted size around its middle. */
export const SHEET = { width: 600, height: 400 };

export type Brush = SKRSContext2D;
export type Point = readonly [x: number, y: number];

export function fillShape(brush: Brush, color: string | CanvasGradient, points: readonly Point[]) {
  brush.fillStyle = color;
  brush.beginPath();
  // On an empty path the first `lineTo` only sets the starting point, so no `moveTo` is needed.
  for (const [x, y] of points) brush.lineTo(x, y);
  brush.closePath();
  brush.fill();
}

export function fillBox(
  brush: Brush,
  color: string | CanvasGradient,
  x: number,
  y: number,
  width: number,
  height: number,
  radius = 0,
) {
  brush.fillStyle = color;
  brush.beginPath();
  brush.roundRect(x, y, width, height, radius);
  brush.fill();
}

/**
 * Here x and y are the middle, unlike the corner that `fillBox` takes; one size alone gives a
 * circle.
 */
export function fillOval(brush: Brush, color: string, x: number, y: number, width: number, height = width) {
  brush.fillStyle = color;
  brush.beginPath();
  brush.ellipse(x, y, width / 2, height / 2, 0, 0, Math.PI * 2);
  brush.fill();
}

export function drawLine(brush: Brush, color: string, thickness: number, points: readonly Point[]) {
  brush.strokeStyle = color;
  brush.lineWidth = thickness;
  brush.lineCap = 'round';
  brush.lineJoin = 'round';
  brush.beginPath();
  for (const [x, y] of points) brush.lineTo(x, y);
  brush.stroke();
}

export function downwards(brush: Brush, from: number, to: number, ...colors: readonly string[]) {
  const gradient = brush.createLinearGradient(0, from, 0, to);
  colors.forEach((color, index) => {
    // Three colours land at 0, 0.5 and 1. The lower bound of 1 keeps a single colour from dividing
    // 0 by 0.
    gradient.addColorStop(index / Math.max(colors.length - 1, 1), color);
  });
  return gradient as unknown as CanvasGradient;
}

/** A lighter (above 0) or darker (below 0) tone of a colour written #rrggbb. */
export function tone(color: string, amount: number) {
  const target = amount > 0 ? 255 : 0;
  const share = Math.abs(amount);
  const channels = [1, 3, 5].map((start) => {
    const channel = Number.parseInt(color.slice(start, start + 2), 16);
    // Moves each channel its share of the way to white or black: #804020 becomes #c0a090 at 0.5
    // and #402010 at -0.5.
    return Math.round(channel + (target - channel) * share);
  });
  return `#${channels.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}

/**
 * Appends the opacity, from 0 to 1, as two hex digits: #ffffff at 0.5 gives #ffffff80. Apply
 * `tone` before this, as it drops those digits.
 */
export function glass(color: string, opacity: number) {
  const alpha = Math.round(opacity * 255);
  return `${color}${alpha.toString(16).padStart(2, '0')}`;
}
