import { ensurePolygonIsClosed } from './ensure-polygon-is-closed';
import { recursivelySimplifyPolygon } from './recursively-simplify-polygon';

it('closes an open ring once', () => {
  const ring = [
    [1, 2],
    [3, 4],
    [5, 6],
  ];
  expect(ensurePolygonIsClosed(ring)).toBe(ring);
  expect(ring).toHaveLength(4);
  expect(ensurePolygonIsClosed(ring).at(-1)).toEqual([1, 2]);
  expect(ring).toHaveLength(4);
});

describe('simplifying a drawn ring', () => {
  const side = (toPoint: (step: number) => number[]) =>
    Array.from({ length: 1000 }, (_, step) => toPoint(step));
  const square = [
    ...side((step) => [step, 0]),
    ...side((step) => [1000, step]),
    ...side((step) => [1000 - step, 1000]),
    ...side((step) => [0, 1000 - step]),
    [0, 0],
  ];

  it('keeps the corners, in order and closed', () => {
    expect(recursivelySimplifyPolygon(square, { maxPoints: 5 })).toEqual([
      [0, 0],
      [1000, 0],
      [1000, 1000],
      [0, 1000],
      [0, 0],
    ]);
  });

  it('keeps as many points as it may', () => {
    expect(recursivelySimplifyPolygon(square, { maxPoints: 500 })).toHaveLength(500);
    expect(recursivelySimplifyPolygon(square, { maxPoints: 5000 })).toBe(square);
  });
});
