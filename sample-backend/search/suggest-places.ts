import type {
  LocationHit,
  LocationHitInMunicipality,
  LocationSearchResult,
} from '@/api-client/records/location';
import { provinceNames, spokenName } from '../records/place-names';
import { toSlug } from '../records/slug';
import { customAreasOf } from '../world/custom-areas';
import type { Home, HomeStatus, Road, Town, World } from '../world/world';
import { isInZip, placeKey, roadsByName } from './find-places';
import type { SearchQuery } from './search-query';

const MOST_IN_A_GROUP = 6;
const MOST_ADDRESSES = 8;

/**
 * Places whose name has a word that begins with the typed text, with the number of their homes, and
 * the addresses that it means. Without a status all homes count.
 */
export function suggestPlaces(
  world: World,
  query: SearchQuery,
  status?: HomeStatus,
): Required<Omit<LocationSearchResult, 'additionalCityNames'>> {
  const text = comparable(query.text('text') ?? '');
  const { counted, counts } = countHomes(world, query.list('addressTypes'), status);

  const group = (
    nameOf: (town: Town) => string | readonly string[] | undefined,
    typed = text,
    otherNames?: (name: string) => string,
  ) => {
    const hits = new Map<string, number>();
    for (const town of world.towns) {
      for (const name of [nameOf(town) ?? []].flat()) {
        hits.set(name, (hits.get(name) ?? 0) + (counts.get(town) ?? 0));
      }
    }
    return best(typed, hits, otherNames);
  };
  // "1620" is one of "1550-1799 København V".
  const zipTown = /^\d{4}$/.test(text) && world.towns.find((town) => isInZip(town, Number(text)));

  const addresses = findAddresses(world, text, counted);
  // What stands behind a road is a house number first, and only then the beginning of a zip code.
  const isAddress = addresses.length > 0 && /\D \d{1,3}$/.test(text);
  const townText = withoutKommune(text);
  const places = group(({ place, municipality }) => place && `${place}, ${municipality.name}`, townText);
  return {
    provinces: group(
      ({ municipality }) => municipality.province,
      text.replace(/^region /, ''),
      provinceNames,
    ),
    municipalities: group(({ municipality }) => municipality.name, townText),
    cities: group(({ city }) => city),
    places: places.map(withMunicipality),
    customAreas: group(customAreasOf, text, (name) => name.replace('-', ' ')),
    roads: isAddress ? [] : best(text, countRoads(world, text, counts)),
    zipCodes: group(zipLabel, zipTown ? comparable(zipLabel(zipTown)) : text),
    addresses: addresses.map((home) => ({
      name: addressLine(home),
      // Who looks for a listing is told of its case alone.
      ...(status && status !== 'sold' ? { caseID: home.caseID } : { addressID: home.addressID }),
    })),
  };
}

/** People write "Roskilde Kommune" to tell it from the town, and look at the suggestions before they are through. */
function withoutKommune(text: string) {
  const lastWord = text.split(' ').slice(1).at(-1);
  return lastWord && 'kommune'.startsWith(lastWord) ? text.slice(0, -lastWord.length - 1) : text;
}

type Counted = { counted: readonly Home[]; counts: ReadonlyMap<Town | Road, number> };
const countsByWorld = new WeakMap<World, Map<string, Counted>>();

/** The same for every letter that somebody types, so it is kept. */
function countHomes(world: World, addressTypes: readonly string[], status?: HomeStatus): Counted {
  const kept = countsByWorld.get(world) ?? new Map<string, Counted>();
  countsByWorld.set(world, kept);
  const key = `${status} ${addressTypes}`;
  const known = kept.get(key);
  if (known) return known;

  const counted = world.homes.filter(
    (home) =>
      (status === undefined || home.status === status) &&
      (addressTypes.length === 0 || addressTypes.includes(home.addressType)),
  );
  const counts = new Map<Town | Road, number>();
  for (const { road } of counted) {
    counts.set(road, (counts.get(road) ?? 0) + 1);
    counts.set(road.town, (counts.get(road.town) ?? 0) + 1);
  }
  kept.set(key, { counted, counts });
  return { counted, counts };
}

/** "8000 Aarhus C", or "1050-1473 København K" for a range. */
function zipLabel({ zip: { code, lastCode, name } }: Town) {
  return `${lastCode ? `${code}-${lastCode}` : code} ${name}`;
}

function addressLine(home: Home) {
  return `${home.road.name} ${behindRoad(home)}`;
}

/** "93, st. th, 4000 Roskilde" */
function behindRoad({ road, houseNumber, floor, door }: Home, place?: string) {
  // A home that takes up the whole floor has no door of its own.
  const level = floor && [`${floor === '0' ? 'st' : floor}.`, door].filter(Boolean).join(' ');
  return [houseNumber, level, place, `${road.zipCode} ${road.town.zip.name}`].filter(Boolean).join(', ');
}

function best(
  text: string,
  counts: ReadonlyMap<string, number>,
  otherNames = (name: string) => name,
): LocationHit[] {
  const hits: { name: string; count: number; isStart: boolean }[] = [];
  for (const [name, count] of counts) {
    const key = comparable(name);
    // People call "Nykøbing F" by its whole name.
    const isStart = isStartOf(key, text) || comparable(spokenName(name)).startsWith(text);
    const isMeant =
      isStart ||
      ` ${comparable(otherNames(name))}`.includes(` ${text}`) ||
      withZipBehind(key).startsWith(text);
    if (text && isMeant) hits.push({ name, count, isStart });
  }
  // Whoever looks for a quiet road wants to hear when something comes there.
  const withHomes = hits.filter(({ count }) => count > 0);
  return (withHomes.length > 0 ? withHomes : hits)
    .sort((one, other) => Number(other.isStart) - Number(one.isStart) || other.count - one.count)
    .slice(0, MOST_IN_A_GROUP)
    .map(({ name, count }) => ({ name, count, slug: toSlug(name) }));
}

/** Some write "Horsens 8700". */
function withZipBehind(key: string) {
  return key.replace(/^(\d{4}) (.+)$/, '$2 $1');
}

function withMunicipality({ name, count }: LocationHit): LocationHitInMunicipality {
  const [place = '', municipality] = name.split(', ');
  return { name: place, municipality, count, slug: toSlug(place) };
}

function countRoads(world: World, text: string, counts: ReadonlyMap<Town | Road, number>) {
  const hits = new Map<string, number>();
  for (const [key, roads] of roadsByName(world)) {
    // A road is found by its name alone, or with the beginning of its town behind it.
    if (!key.startsWith(text) && !text.startsWith(key)) continue;
    for (const road of roads) {
      hits.set(`${road.name}, ${road.zipCode} ${road.town.zip.name}`, counts.get(road) ?? 0);
    }
  }
  return hits;
}

/** Those on the typed road, by their numbers. A house comes before its flats. */
function findAddresses(world: World, text: string, homes: readonly Home[]) {
  const sought = new Map<Road, RegExp>();
  for (const [key, roads] of roadsByName(world)) {
    if (!text || !(key.startsWith(text) || text.startsWith(`${key} `))) continue;
    const rest = createRestTest(text.slice(key.length));
    for (const road of roads) sought.set(road, rest);
  }
  // The page of a home also names the place, so people do as well.
  const isMeant = (home: Home) =>
    sought.get(home.road)?.test(comparable(behindRoad(home, home.road.town.place)).replace('.', ''));
  return homes
    .filter(isMeant)
    .sort(
      (one, other) =>
        Number(one.houseNumber) - Number(other.houseNumber) ||
        Number(one.floor ?? -1) - Number(other.floor ?? -1),
    )
    .slice(0, MOST_ADDRESSES);
}

/** People name the town without the floor or the number. Only their last word may be unfinished. */
function createRestTest(text: string) {
  const words = text.match(/[\p{L}\d]+/gu) ?? [];
  // No zip code has less than four digits.
  const isHouseNumber = /^\d{1,3}$/.test(words[0] ?? '');
  return new RegExp(`^${isHouseNumber ? '' : '(.* )?'}${words.join(' (.* )?')}`);
}

/** Few people know the zip code between a road and its town. */
function isStartOf(name: string, text: string) {
  return name.startsWith(text) || name.replace(/ \d{4} /, ' ').startsWith(text);
}

/** People leave out the commas. */
function comparable(text: string) {
  return placeKey(text).replace(/[,\s]+/g, ' ');
}
