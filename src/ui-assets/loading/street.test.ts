import { layOutStreet } from './street';

it.each([
  ['a phone', 390, 844],
  ['a small phone', 320, 568],
  ['a phone on its side', 844, 390],
  ['a tablet', 1024, 1366],
  ['a tablet on its side', 1366, 1024],
  ['a window without a size yet', 0, 0],
])('fills %s from side to side, and leaves most of its height free', (_, width, height) => {
  const street = layOutStreet({ width, height });
  const last = street.houses.at(-1);
  expect(last && (last.left + last.width) * street.scale).toBeGreaterThanOrEqual(width);
  expect(street.height).toBeLessThanOrEqual(height * 0.3);
});
