import { HttpError } from '../http-error';
import { customAreasOf } from '../world/custom-areas';
import type { Home, Road, Town, World } from '../world/world';
import type { SearchQuery } from './search-query';

const LETTERS: Record<string, string> = { å: 'a', aa: 'a', ø: 'o', oe: 'o', æ: 'ae', é: 'e' };

/** Names as they are compared: "Århus" and "Aarhus" are the same place, and so is "Kobenhavn" to those in a hurry. */
export function placeKey(name: string) {
  return name
    .trim()
    .toLowerCase()
    .replace(/aa|oe|[åøæé]/g, (letter) => LETTERS[letter] ?? letter);
}

/** Where a query looks: in whole towns and along single roads. */
export type Places = { towns: ReadonlySet<Town>; roads: ReadonlySet<Road> };

/** Nothing when the query names no place. */
export function findPlaces(world: World, query: SearchQuery): Places | undefined {
  const isTown = createTownTest(query);
  const roadNames = query.list('roads');
  if (!isTown && roadNames.length === 0) return undefined;
  return {
    towns: new Set(isTown ? world.towns.filter(isTown) : []),
    roads: new Set(roadNames.flatMap((name) => roadsNamed(world, name))),
  };
}

export function isInPlaces({ towns, roads }: Places, { road }: Home) {
  return towns.has(road.town) || roads.has(road);
}

function createTownTest(query: SearchQuery): ((town: Town) => boolean) | undefined {
  const names = (...lists: Parameters<SearchQuery['list']>[0][]) =>
    new Set(lists.flatMap((list) => query.list(list)).map(placeKey));
  const provinces = names('provinces');
  const municipalities = names('municipalities');
  const cities = names('cities');
  const places = names('placeNames', 'additionalCityNames');
  const customAreas = names('customAreas');
  const zipCodes = query.list('zipCodes').map((text) => Number.parseInt(text, 10));
  const all = [provinces, municipalities, cities, places, customAreas];
  if (zipCodes.length === 0 && all.every(({ size }) => size === 0)) return undefined;

  return (town) => {
    const municipality = placeKey(town.municipality.name);
    const isInMunicipality = municipalities.has(municipality);
    const place = placeKey(town.place ?? '');
    // A place comes with its municipality, as many have the same name: beside it, or behind a comma.
    const isPlace =
      (places.has(place) && (isInMunicipality || municipalities.size === 0)) ||
      places.has(`${place},${municipality}`);
    return (
      (places.size > 0 ? isPlace : isInMunicipality) ||
      provinces.has(placeKey(town.municipality.province)) ||
      isNamed(town, cities) ||
      zipCodes.some((zipCode) => isInZip(town, zipCode)) ||
      customAreasOf(town).some((area) => customAreas.has(placeKey(area)))
    );
  };
}

function isNamed({ city, zip }: Town, names: ReadonlySet<string>) {
  return names.has(placeKey(city)) || names.has(placeKey(zip.name));
}

export function isInZip({ zip: { code, lastCode = code } }: Town, zipCode: number) {
  return zipCode >= code && zipCode <= lastCode;
}

/** A road comes alone, or as "Skolevej, 7000 Fredericia" or "Skolevej, Fredericia". */
function roadsNamed(world: World, text: string): readonly Road[] {
  // The address of a map tile holds roads that are encoded twice.
  const [name = '', area = ''] = (text.includes('%2C') ? decoded(text) : text).split(', ');
  const roads = roadsByName(world).get(placeKey(name)) ?? [];
  if (area === '') return roads;
  const zipCode = Number.parseInt(area, 10);
  const areaNames = new Set([placeKey(area)]);
  return roads.filter(({ town }) => (zipCode > 0 ? isInZip(town, zipCode) : isNamed(town, areaNames)));
}

function decoded(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    throw new HttpError(400, `A broken "%" in ${text}`);
  }
}

const roadsByWorld = new WeakMap<World, ReadonlyMap<string, readonly Road[]>>();

/** By the names as they are compared. */
export function roadsByName(world: World) {
  const known = roadsByWorld.get(world);
  if (known) return known;
  const roads = new Map<string, Road[]>();
  for (const road of world.roads) {
    const key = placeKey(road.name);
    const others = roads.get(key);
    if (others) others.push(road);
    else roads.set(key, [road]);
  }
  roadsByWorld.set(world, roads);
  return roads;
}
