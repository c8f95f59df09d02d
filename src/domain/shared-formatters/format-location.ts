import type { SearchLocationsFilters, ZipCodeFilter } from '@/domain/search/search-filters';
import { formatZipCodeParts } from '@/domain/shared-formatters/format-zip-code-parts';

/** Islands and quarters that one lives "på". Also as a part of a longer name, such as "Amager Øst". */
const ON_PLACES = [
  'frederiksberg',
  'fyn',
  'bornholm',
  'kartoffelrækkerne',
  'als',
  'amager',
  'falster',
  'islands brygge',
  'lolland',
  'nørrebro',
  'christianshavn',
  'østerbro',
  'vesterbro',
  'sjælland',
  'djursland',
  'møn',
];
const MUNICIPALITIES_WITH_GENITIVE = ['københavn', 'bornholm', 'nordfyn', 'vesthimmerland'];

/** "på Skolevej i Aarhus C". Only the first place of each kind is named. */
export function formatInLocation(
  locations: Partial<SearchLocationsFilters> | null | undefined,
  fallback = 'i Danmark',
): string {
  const { roads, provinces, municipalities, cities, zipCodes, places, customAreas } = locations ?? {};
  const road = roads?.[0];
  const city = cities?.[0];
  const zipCode = zipCodes?.[0];

  if (road && city) return `på ${road} ${withPreposition(city.name)}`;
  if (road && zipCode) return `på ${road} i ${formatZipCode(zipCode)}`;
  if (provinces?.[0]) return withPreposition(provinces[0]);
  if (municipalities?.[0]) return `i ${municipalityName(municipalities[0].name)}`;
  if (city) return withPreposition(city.name);
  if (zipCode) return `i ${formatZipCode(zipCode)}`;
  if (road) return `på ${road}`;
  if (places?.[0]) return `i ${places[0].name}`;
  if (customAreas?.[0]) return withPreposition(customAreas[0].name);
  return fallback;
}

export function toLocationPreposition(placeName: string): 'på' | 'i' {
  const name = placeName.toLocaleLowerCase('da-DK');
  return ON_PLACES.some((place) => name.includes(place)) ? 'på' : 'i';
}

/** "Københavns", as it stands before "Kommune". */
export function suffixMunicipalityName<Name extends string | undefined>(name: Name): Name | string {
  return name && MUNICIPALITIES_WITH_GENITIVE.includes(name.toLocaleLowerCase('da-DK')) ? `${name}s` : name;
}

export function formatLocationName(locationType: string | null | undefined, name: string): string {
  return locationType?.toLocaleLowerCase('da-DK') === 'kommune' ? municipalityName(name) : name;
}

/** "8000 Aarhus C" */
export function formatZipCode({ name, zipCode, group }: ZipCodeFilter): string {
  return zipCode ? formatZipCodeParts(name, zipCode, group) : name;
}

function withPreposition(placeName: string) {
  return `${toLocationPreposition(placeName)} ${placeName}`;
}

function municipalityName(name: string) {
  return `${suffixMunicipalityName(name)} Kommune`;
}
