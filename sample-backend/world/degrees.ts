/** Of latitude. */
export const METRES_PER_DEGREE = 111_320;

/** Degrees of longitude are the shorter, the further north. */
export function metresPerDegreeEast(latitude: number) {
  return METRES_PER_DEGREE * Math.cos((latitude * Math.PI) / 180);
}

/** To a tenth of a metre. */
export function roundDegrees(degrees: number) {
  return Math.round(degrees * 1e6) / 1e6;
}
