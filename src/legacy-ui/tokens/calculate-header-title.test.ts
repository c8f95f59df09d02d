/*
 * Walks through the order of precedence: a place name first, then a drawn area, then the map.
 * "Danmark" counts as no name.
 */
import { calculateHeaderTitle } from './calculate-header-title';

it.each([
  ['Aarhus', true, true, 'Aarhus'],
  ['Danmark', true, false, 'Tegnet område'],
  ['', true, true, 'Tegnet område'],
  ['', false, true, 'Søg på kort'],
  [undefined, false, false, 'Danmark'],
])('calls a search named %p (drawn: %p, on the map: %p) "%s"', (name, hasDrawnArea, isMapSearch, title) => {
  expect(calculateHeaderTitle(name, hasDrawnArea, isMapSearch)).toBe(title);
});
