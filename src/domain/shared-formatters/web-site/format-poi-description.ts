/**
 * Turns seconds into a Danish phrase in minutes: 300 gives "5 minutter".
 */
export function formatPOIDescription(travelTimeSeconds: number, placeName: string): string {
  return `${travelTimeSeconds / 60} minutter fra ${placeName}`;
}
