import { placeTooltip } from './place-tooltip';

it.each([
  ['at the left edge', 400, 0, { width: 320, left: 16, arrowLeft: 8 }],
  ['at the right edge', 400, 370, { width: 320, left: 64, arrowLeft: 296 }],
  ['in a narrow window', 340, 150, { width: 308, left: 16, arrowLeft: 146 }],
])('keeps the card in the window and its arrow on the anchor %s', (_, windowWidth, pageX, place) => {
  const anchor = { pageX, pageY: 100, width: 40, height: 20 };
  expect(placeTooltip(anchor, { width: windowWidth, height: 800 })).toEqual(place);
});
