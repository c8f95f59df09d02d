import { enlargeAt, fitInto, keepInView } from './zoom-place';

const WHOLE = { scale: 1, x: 0, y: 0 };
const PHONE = { width: 390, height: 844 };
const PICTURE = { width: 390, height: 400 };

it('keeps what lies under the finger there, also at the second time', () => {
  const finger = { x: 100, y: -50 };
  const once = enlargeAt(WHOLE, finger, 2);
  expect(once).toEqual({ scale: 2, x: -100, y: 50 });
  expect(enlargeAt(once, finger, 1)).toEqual(WHOLE);
});

it('never moves a floor plan off an upright phone, which is much higher', () => {
  const floorPlan = fitInto(PHONE, { width: 1440, height: 960 });
  expect(keepInView({ scale: 2.5, x: 0, y: 600 }, floorPlan, PHONE)).toEqual({ scale: 2.5, x: 0, y: 0 });
});

it.each([
  ['as far as its edge', { scale: 3, x: 1000, y: -1000 }, { scale: 3, x: 390, y: -178 }],
  ['not up or down while it is lower than the window', { scale: 2, x: 20, y: 90 }, { scale: 2, x: 20, y: 0 }],
  ['not at all while it is whole', { scale: 1, x: 30, y: 30 }, { scale: 1, x: 0, y: 0 }],
])('lets a picture be moved %s', (_, wanted, expected) => {
  expect(keepInView(wanted, PICTURE, PHONE)).toEqual(expected);
});
