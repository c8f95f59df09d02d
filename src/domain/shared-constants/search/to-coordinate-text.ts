/**
 * Writes coordinates as one comma-separated text: [56.1, 10] becomes "56.100000,10.000000".
 */
const DECIMALS = 6;

export function toCoordinateText(coordinates: readonly number[]): string {
  return coordinates.map((degrees) => degrees.toFixed(DECIMALS)).join(',');
}
