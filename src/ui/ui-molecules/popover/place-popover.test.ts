import { placePopover } from './place-popover';

const WINDOW = { width: 390, height: 844 };
const CONTENT = { width: 192, height: 100 };

it.each([
  ['above its anchor', { x: 100, y: 400 }, 'above', { top: 292, left: 54 }],
  ['below its anchor', { x: 100, y: 400 }, 'below', { top: 440, left: 54 }],
  ['below, where above lacks room', { x: 100, y: 60 }, 'above', { top: 100, left: 54 }],
  ['above, where below lacks room', { x: 100, y: 780 }, 'below', { top: 672, left: 54 }],
  [
    'inside the upper edge, where both lack room',
    { x: 100, y: 60, height: 740 },
    'above',
    { top: 16, left: 54 },
  ],
  ['inside the left edge', { x: 0, y: 400 }, 'above', { top: 292, left: 16 }],
  ['inside the right edge', { x: 300, y: 400 }, 'above', { top: 292, left: 182 }],
] as const)('stands %s', (_, position, side, expected) => {
  const anchor = { width: 100, height: 32, ...position };
  expect(placePopover(anchor, CONTENT, WINDOW, side)).toEqual(expected);
});
