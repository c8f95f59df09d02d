import { AddressType } from '@/api-client/enums';
import { Chance } from '../world/chance';
import type { Home } from '../world/world';
import {
  CLOSINGS,
  GARDENS,
  HEADLINES,
  HOLIDAY_GARDENS,
  type HomeKind,
  INSIDES,
  INSIDES_WITH_ROOM,
  KITCHENS,
  KITCHENS_OF_HOUSES,
  LAND,
  LARGE_GARDENS,
  OPENINGS,
  OUTSIDE_OF_FLATS,
  PLOTS,
  RENTAL_CLOSINGS,
  STATES,
  STATES_BEFORE_IT_IS_BUILT,
  SURROUNDINGS,
} from './listing-phrases';

const ROOMS_OF_A_FAMILY = 4;
/** In square metres. */
const LARGE_GARDEN = 400;

export type ListingText = { title: string; body: string };

const texts = new WeakMap<Home, ListingText>();

/** The realtor's own words about a home: other ones for every home, the same ones on every start. */
export function listingText(home: Home): ListingText {
  const text = texts.get(home) ?? writeText(home);
  texts.set(home, text);
  return text;
}

function writeText(home: Home): ListingText {
  const chance = new Chance(`${home.addressID}/text`);
  const write = (phrase: string) => fillIn(phrase, home, chance);
  const sentences = (phrases: readonly string[], count = 1) =>
    pickSome(phrases, count, chance).map(write).join(' ');

  const isFlat = home.floor !== undefined;
  const kind = kindOf(home);
  const insides = home.rooms < ROOMS_OF_A_FAMILY ? INSIDES : [...INSIDES, ...INSIDES_WITH_ROOM];
  const kitchens = isFlat ? KITCHENS : [...KITCHENS, ...KITCHENS_OF_HOUSES];
  const paragraphs =
    home.livingArea === 0
      ? [sentences(PLOTS, 3), sentences(SURROUNDINGS[kind], 2), sentences(CLOSINGS)]
      : [
          `${sentences(OPENINGS[kind])} ${sentences(home.isPresale ? STATES_BEFORE_IT_IS_BUILT : STATES)}`,
          `${sentences(insides, 2)} ${sentences(kitchens)}`,
          sentences(outsideOf(home, kind), isFlat ? 1 : 2),
          sentences(SURROUNDINGS[kind], 2),
          sentences(home.status === 'toRent' ? RENTAL_CLOSINGS : CLOSINGS),
        ];
  // Not every realtor writes that much.
  const kept = chance.happens(0.2) ? paragraphs.slice(0, 3) : paragraphs;
  return { title: sentences(HEADLINES[home.livingArea === 0 ? 'plot' : kind]), body: kept.join('\n\n') };
}

function kindOf({ addressType, floor }: Home): HomeKind {
  if (floor !== undefined) return 'flat';
  switch (addressType) {
    case AddressType.HolidayHouse:
    case AddressType.HolidayPlot:
      return 'holiday';
    case AddressType.Farm:
    case AddressType.HobbyFarm:
      return 'land';
    default:
      return 'house';
  }
}

function outsideOf({ lotArea, hasBalcony, hasTerrace }: Home, kind: HomeKind): readonly string[] {
  switch (kind) {
    case 'flat':
      return OUTSIDE_OF_FLATS[hasBalcony ? 'balcony' : hasTerrace ? 'terrace' : 'neither'];
    case 'holiday':
      return HOLIDAY_GARDENS;
    case 'land':
      return LAND;
    default:
      return lotArea < LARGE_GARDEN ? GARDENS : [...GARDENS, ...LARGE_GARDENS];
  }
}

const NOUNS: Partial<Record<AddressType, readonly [this_: string, noun: string, the: string]>> = {
  [AddressType.Villa]: ['denne', 'villa', 'villaen'],
  [AddressType.TerracedHouse]: ['dette', 'rækkehus', 'rækkehuset'],
  [AddressType.Condo]: ['denne', 'lejlighed', 'lejligheden'],
  [AddressType.Cooperative]: ['denne', 'andelsbolig', 'andelsboligen'],
  [AddressType.VillaApartment]: ['denne', 'villalejlighed', 'villalejligheden'],
  [AddressType.HolidayHouse]: ['dette', 'sommerhus', 'sommerhuset'],
  [AddressType.Farm]: ['denne', 'landejendom', 'ejendommen'],
  [AddressType.HobbyFarm]: ['dette', 'landsted', 'landstedet'],
  [AddressType.Houseboat]: ['denne', 'husbåd', 'husbåden'],
};

/** Phrases name what they need in braces; with a capital letter it begins a sentence. */
function fillIn(phrase: string, home: Home, chance: Chance) {
  const { road, livingArea, lotArea, rooms, yearBuilt, status } = home;
  const [this_, noun, the] = NOUNS[home.addressType] ?? ['denne', 'bolig', 'boligen'];
  const words: Record<string, string> = {
    denne: this_,
    en: this_ === 'denne' ? 'en' : 'et',
    t: this_ === 'denne' ? '' : 't',
    bolig: noun,
    boligen: the,
    by: road.town.place ?? road.town.city,
    // A home that is coming soon keeps its road to itself.
    vej: status === 'comingSoon' ? 'en rolig vej' : road.name,
    kommune: road.town.municipality.name,
    areal: String(livingArea),
    grund: lotArea.toLocaleString('da-DK'),
    rum: rooms === 1 ? 'ét rum' : `${rooms} rum`,
    aar: String(yearBuilt),
    minutter: String(Math.round(chance.between(3, 14))),
  };
  return phrase.replace(/{(\w+)}/g, (_, name: string) => {
    const word = words[name.toLowerCase()] ?? '';
    return /^[A-Z]/.test(name) ? word.charAt(0).toUpperCase() + word.slice(1) : word;
  });
}

function pickSome(phrases: readonly string[], count: number, chance: Chance) {
  const left = [...phrases];
  return Array.from({ length: Math.min(count, left.length) }, () =>
    left.splice(Math.floor(chance.next() * left.length), 1),
  ).flat();
}
