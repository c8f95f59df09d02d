/*
 * Invents the schools of one municipality. It first collects enough different names, remembering
 * the town that a name was taken from, and then gives each name a position on a road, its IDs and
 * perhaps its grades. All draws share one chance made from the municipality's code, so their order
 * matters to the result.
 */
import { GisPointTypeEnum } from '@/api-client/enums';
import type { Institution } from '@/api-client/records/institution';
import { Chance } from '../world/chance';
import type { Municipality, Town, World } from '../world/world';

const PUBLIC_SCHOOL = 1012;
const PRIVATE_SCHOOL = 1013;
const INHABITANTS_PER_SCHOOL = 4800;

/**
 * Stems that get "skolen" behind them: "Skovvang" becomes "Skovvangskolen".
 */
const SCHOOLS =
  'Skovvang, Søndervang, Møllevang, Bakkegårds, Engdal, Kirkebakke, Lindeager, Rosenlund, Højvang, Kildegård, Strandgårds, Ellevang, Egebjerg, Bøgelund, Vestervang, Østervang, Nørrevang, Åløkke, Hedegårds, Kløvermark, Toftegårds, Vinkel, Sødal, Lyngholm, Hasselager, Grønnevang, Præstemark, Solbakke, Brohus, Fjordager, Stensagers, Tornhøj, Vibe, Lærke, Munkebjerg, Birkhoved, Fredens, Holluf, Ravnholt, Sølyst, Tingager, Korsvej, Gudenå, Langmark, Elme, Ahorn'.split(
    ', ',
  );
const PRIVATE_SCHOOLS = ['Friskole', 'Privatskole', 'Realskole', 'Lilleskole', 'Steinerskole'];

/** The schools of a municipality, spread over its towns. */
export function schoolsOf(municipality: Municipality, world: World): Institution[] {
  const chance = new Chance(`schools of ${municipality.code}`);
  const towns = world.towns.filter((town) => town.municipality === municipality);
  // One school for every 4800 inhabitants, within 5 and 60: 100,000 inhabitants give 20.8, so 21
  // schools, and 10,000 give 5 instead of 2. The upper bound also keeps the index below 100, which
  // the IDs rely on.
  const count = Math.min(60, Math.max(5, Math.round(municipality.population / INHABITANTS_PER_SCHOOL)));
  /** With the town that it is named after. */
  const names = new Map<string, Town | undefined>();

  // A name drawn twice doesn't make the map grow, so the loop goes on until there are enough
  // different ones.
  while (names.size < count) {
    const town = chance.pick(towns);
    const place = (town.place ?? town.city).replace(/ J$/, '');
    // The first three names are always those of public schools, so even the smallest count has
    // some.
    const isPrivate = names.size > 2 && chance.happens(0.28);
    if (isPrivate) names.set(`${place} ${chance.pick(PRIVATE_SCHOOLS)}`, town);
    else if (chance.happens(0.2)) names.set(`${place} Skole`, town);
    else names.set(`${chance.pick(SCHOOLS)}skolen`, undefined);
  }
  const roads = world.roads.filter(({ town }) => town.municipality === municipality);
  return [...names].map(([name, namedAfter], index) => {
    // The kind is read back from the name. Public names end in " Skole" or "skolen", which none of
    // the private endings match.
    const isPrivate = PRIVATE_SCHOOLS.some((kind) => name.endsWith(kind));
    // A school named after a town stands on a road of that town, any other somewhere in the
    // municipality.
    const near = namedAfter ? roads.filter(({ town }) => town === namedAfter) : roads;
    const [longitude = 0, latitude = 0] = chance.pick(near).line.at(-1) ?? [];
    // The index fills the last digits, so schools of different municipalities don't collide: code
    // 101 and index 7 give 101007, and 110107 as externalId.
    return {
      id: municipality.code * 1000 + index,
      externalId: 100_000 + municipality.code * 100 + index,
      name,
      type2: 1,
      type3: isPrivate ? PRIVATE_SCHOOL : PUBLIC_SCHOOL,
      location: { lat: latitude, lon: longitude, type: GisPointTypeEnum.Epsg4326 },
      ...grades(chance, isPrivate),
    };
  });
}

/** Small schools publish none. */
function grades(chance: Chance, isPrivate: boolean) {
  const oneDecimal = (value: number) => Math.round(value * 10) / 10;
  // Each grade is drawn on its own, and one that isn't published has no key at all.
  return {
    ...(chance.happens(0.9) && { overallIndicatorResponse: oneDecimal(chance.between(3.3, 5.1)) }),
    ...(chance.happens(0.85) && {
      principalGPA: oneDecimal(chance.between(5.9, 8.8) + (isPrivate ? 0.4 : 0)),
    }),
  };
}
