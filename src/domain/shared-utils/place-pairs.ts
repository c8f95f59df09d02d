import type { NamedLocation, SearchLocationsFilters } from '@/domain/search/search-filters';

/** A neighbourhood and the municipality in which it lies. */
type PlacePair = { place: NamedLocation; municipality?: NamedLocation };

/** Place i lies in municipality i, as a road does in its zip code. */
export function toPlacePairs({
  places = [],
  municipalities = [],
}: Partial<Pick<SearchLocationsFilters, 'places' | 'municipalities'>>) {
  // A stored search keeps each municipality once. Of several, nobody can tell then which place lies in which.
  const isUnclear = municipalities.length > 1 && municipalities.length < places.length;
  const paired = isUnclear ? [] : municipalities;
  return {
    pairs: places.map(
      (place, position): PlacePair => ({ place, municipality: paired[position] ?? paired.at(-1) }),
    ),
    otherMunicipalities: isUnclear ? municipalities : municipalities.slice(places.length),
  };
}

/** As it is suggested: "Vesterbro, København kommune". */
export function placeText({ place, municipality }: PlacePair): string {
  return municipality ? `${place.name}, ${municipality.name} kommune` : place.name;
}
