import type { NamedLocation, SearchLocationsFilters } from '@/domain/search/search-filters';

/** A neighbourhood and the municipality in which it lies. */
type PlacePair = { place: NamedLocation; municipality?: NamedLocation };

/** Place i lies in municipality i, as a road does in its zip code. */
export function toPlacePairs({
  places = [],
  municipalities = [],
}: Partial<Pick<SearchLocationsFilters, 'places' | 'municipalities'>>) {
  return {
    // A stored search keeps each municipality once, also when several places lie in it.
    pairs: places.map(
      (place, position): PlacePair => ({
        place,
        municipality: municipalities[position] ?? municipalities.at(-1),
      }),
    ),
    otherMunicipalities: municipalities.slice(places.length),
  };
}

/** As it is suggested: "Vesterbro, København kommune". */
export function placeText({ place, municipality }: PlacePair): string {
  return municipality ? `${place.name}, ${municipality.name} kommune` : place.name;
}
