import { type Observable, of } from 'rxjs';

/** Keeps the places whose name holds the text. Christianshavn also goes by the name of its city. */
export function searchLocations<Location extends { locationName: string }>(
  text: string,
  locations: readonly Location[],
): Observable<Location[]> {
  const wanted = text.toLowerCase();
  return of(
    locations.filter(({ locationName }) => {
      const name = locationName.toLowerCase();
      return name.includes(wanted) || (name.includes('christianshavn') && 'københavn'.includes(wanted));
    }),
  );
}
