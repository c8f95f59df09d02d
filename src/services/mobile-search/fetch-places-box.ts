import { forkJoin, map, type Observable } from 'rxjs';
import { bboxService } from '@/data-access/search/bbox-service';
import type { BoundingBox, SearchFilters } from '@/domain/search/search-filters';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { hasLocationFilter } from '@/domain/shared-utils/has-location-filter';
import { toPlacePairs } from '@/domain/shared-utils/place-pairs';
import { searchFiltersToBboxRequest } from '@/domain/shared-utils/search-filters-to-bbox-request';

/** The box around all chosen places. */
export function fetchPlacesBox(filters: Partial<SearchFilters>): Observable<BoundingBox> {
  const lookUps = apart(filters).map((places) => bboxService.fetchBbox(searchFiltersToBboxRequest(places)));
  return forkJoin(lookUps).pipe(
    map((boxes) => {
      const known = boxes.filter((box): box is BoundingBox => box.length === 4);
      // Not every place is on the backend's map. Then its homes may be anywhere.
      return known.length < boxes.length ? [...MAP_CONSTANTS.DEFAULT_BOUNDING_BOX] : boxAroundAll(known);
    }),
  );
}

/** Beside roads or neighbourhoods, one request leaves out all other places. */
function apart(filters: Partial<SearchFilters>): Partial<SearchFilters>[] {
  const { roads, zipCodes, places } = filters;
  if (roads?.length) return [{ roads, zipCodes }, ...apart({ ...filters, roads: [], zipCodes: [] })];
  if (places?.length) {
    const { pairs, otherMunicipalities } = toPlacePairs(filters);
    const municipalities = pairs.flatMap(({ municipality }) => municipality ?? []);
    const others = apart({ ...filters, places: [], municipalities: otherMunicipalities });
    // Whoever can't tell which of them lies where looks round all of their municipalities.
    const isUnclear = municipalities.length === 0 && otherMunicipalities.length > 0;
    return isUnclear ? others : [{ places, municipalities }, ...others];
  }
  return hasLocationFilter(filters) ? [filters] : [];
}

function boxAroundAll(boxes: readonly BoundingBox[]): BoundingBox {
  const edges = (position: 0 | 1 | 2 | 3) => boxes.map((box) => box[position]);
  return [Math.min(...edges(0)), Math.min(...edges(1)), Math.max(...edges(2)), Math.max(...edges(3))];
}
