/*
 * Turns the map parameters of a query into tests on a position. Each kind of area gives its own
 * test, and the caller has to require all of them. Points are longitude first, then latitude, both
 * in the query's text and in the code.
 */
import { METRES_PER_DEGREE, metresPerDegreeEast } from '../world/degrees';
import type { Point } from '../world/world';
import type { SearchQuery } from './search-query';

type AreaTest = (longitude: number, latitude: number) => boolean;

/** Tells whether a position lies in the box, the drawn areas and the circle of a query. */
export function createAreaTests(query: SearchQuery): AreaTest[] {
  const tests: AreaTest[] = [];
  // The order is west, south, east, north. With fewer than four values there is no box test. The
  // edges belong to the box.
  const [west, south, east, north] = query.list('bbox').map(Number);
  if (west !== undefined && south !== undefined && east !== undefined && north !== undefined) {
    tests.push((x, y) => x >= west && x <= east && y >= south && y <= north);
  }
  const polygon = query.text('polygon');
  if (polygon) tests.push(insidePolygon(toPoints(polygon)));
  // Several drawn areas are alternatives: a position in one of them is enough, so they make one
  // test together.
  const polygons = query.list('multiPolygon').map((text) => insidePolygon(toPoints(text)));
  if (polygons.length > 0) tests.push((x, y) => polygons.some((isInside) => isInside(x, y)));
  const radius = query.text('radius');
  if (radius) tests.push(insideCircle(radius));
  return tests;
}

/** The square of the distance in metres, which sorts like the distance. */
export function distanceFrom([longitude, latitude]: Point) {
  // A degree of longitude shrinks towards the poles. Using its length at the centre treats the
  // surroundings as flat, which suits short distances.
  const metresEast = metresPerDegreeEast(latitude);
  return (x: number, y: number) =>
    ((x - longitude) * metresEast) ** 2 + ((y - latitude) * METRES_PER_DEGREE) ** 2;
}

/** "1000|12.568337,55.676098": metres, then longitude and latitude. */
function insideCircle(text: string): AreaTest {
  const [radius, centre = ''] = text.split('|');
  const distance = distanceFrom(toPoint(centre));
  // Squared to match distanceFrom: a radius of 1000 is compared as 1,000,000, which spares a
  // square root.
  const limit = Number(radius) ** 2;
  return (x, y) => distance(x, y) <= limit;
}

/**
 * Counts the edges that a line from the point towards the east crosses; an odd number means
 * inside. In a square from 0,0 to 4,4 the point 1,2 crosses only the edge at 4, so it is inside.
 */
export function insidePolygon(corners: readonly Point[]): AreaTest {
  // Worked out once for each polygon, to turn away far positions before the loop. Without corners
  // west is Infinity, so nothing is inside.
  const west = Math.min(...corners.map(([x]) => x));
  const east = Math.max(...corners.map(([x]) => x));
  return (x, y) => {
    if (x < west || x > east) return false;
    let isInside = false;
    // Starting at the last corner includes the edge that closes the polygon, so the first corner
    // needn't be repeated.
    let from = corners.at(-1) ?? [0, 0];
    for (const to of corners) {
      // True when the edge's ends lie on different sides of y. That rules out horizontal edges, so
      // the division below never has a zero divisor, and a corner at exactly y isn't counted twice
      // where the outline passes through it.
      const isLevel = from[1] > y !== to[1] > y;
      if (isLevel && x < from[0] + ((y - from[1]) / (to[1] - from[1])) * (to[0] - from[0]))
        isInside = !isInside;
      from = to;
    }
    return isInside;
  };
}

/** Longitude and latitude of every corner, joined by "|". */
function toPoints(text: string): Point[] {
  return text.split('|').map(toPoint);
}

function toPoint(text: string): Point {
  const [longitude = 0, latitude = 0] = text.split(',').map(Number);
  return [longitude, latitude];
}
