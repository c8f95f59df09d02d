import { smoothPath } from './smooth-path';

it.each([
  ['nothing', [], ''],
  ['a point', [5], 'M0,5'],
  ['a straight line through two points', [0, 6], 'M0,0C1,2 2,4 3,6'],
  ['a level peak, so that the line never rises above it', [0, 6, 0], 'M0,0C1,3 2,6 3,6C4,6 5,3 6,0'],
  ['a gentle bend', [0, 3, 9], 'M0,0C1,0.75 2,1.5 3,3C4,4.5 5,6.75 6,9'],
])('draws %s', (_, values, path) => {
  expect(smoothPath(values.map((y, index) => ({ x: 3 * index, y })))).toBe(path);
});
