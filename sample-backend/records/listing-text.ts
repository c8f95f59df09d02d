/*
 * Puts together the Danish title and body of a listing from lists of phrases. listingText looks in
 * a cache first; on a miss writeText collects the words for the home, lets outlineOf choose phrase
 * lists and sentence counts, and then draws and fills in the sentences. One Chance, keyed by
 * addressID, serves all draws of a text, so the order of the calls is part of the result: a draw
 * added early changes what comes after it.
 */
import { AddressType } from '@/api-client/enums';
import { Chance } from '../world/chance';
import type { Home } from '../world/world';
import { type HomeKind, type Phrase, phrasesFor } from './phrases/phrase';
import { RENTAL_CLOSINGS, RENTAL_HEADLINES, RENTAL_OPENINGS, RENTAL_STATES } from './phrases/rental-phrases';
import {
  CLOSINGS,
  CLOSINGS_BEFORE_THE_SALE,
  DECKS,
  GARDENS,
  HEADLINES,
  HOLIDAY_GARDENS,
  INSIDES,
  KITCHENS,
  KITCHENS_OF_HOUSES,
  LAND,
  OPENINGS,
  OUTSIDE_OF_FLATS,
  PLOT_OPENINGS,
  PLOTS,
  STATES,
  SURROUNDINGS,
} from './phrases/sale-phrases';
import {
  UNBUILT_CLOSINGS,
  UNBUILT_HEADLINES,
  UNBUILT_INSIDES,
  UNBUILT_OPENINGS,
  UNBUILT_OUTSIDES,
  UNBUILT_STATES,
} from './phrases/unbuilt-phrases';
import { inTown, isIsland, onRoad, townName } from './place-names';

export type ListingText = { title: string; body: string };

/** How many sentences of which phrases, one paragraph after the other. */
type Part = readonly [phrases: readonly Phrase[], sentences: number];
type Outline = { headlines: readonly Phrase[]; paragraphs: readonly (readonly Part[])[] };

/**
 * Keyed by the Home object itself, so a copy of a home gets its own entry, and an entry doesn't
 * keep its home in memory. A home changed after its first text keeps the old one.
 */
const texts = new WeakMap<Home, ListingText>();

/** The realtor's own words about a home: other ones for every home, the same ones on every start. */
export function listingText(home: Home): ListingText {
  const text = texts.get(home) ?? writeText(home);
  texts.set(home, text);
  return text;
}

function writeText(home: Home): ListingText {
  const chance = new Chance(`${home.addressID}/text`);
  // Made once before any sentence, so the whole text shares one number of minutes.
  const words = wordsOf(home, chance);
  const write = ([phrases, sentences]: Part) =>
    pickSome(phrasesFor(home, phrases), sentences, chance)
      .map((phrase) => fillIn(phrase, words))
      .join(' ');

  const { headlines, paragraphs } = outlineOf(home);
  // Not every realtor writes that much.
  const kept = chance.happens(0.2) ? paragraphs.slice(0, 3) : paragraphs;
  // The title draws before the body, as properties are evaluated in the order they are written.
  return {
    title: write([headlines, 1]),
    body: kept.map((parts) => parts.map(write).join(' ')).join('\n\n'),
  };
}

/**
 * The order of the checks decides: no living area first, then not yet built, then for rent. A
 * presale without living area thus gets plot phrases and no sentence about rooms. writeText may
 * keep only the first three paragraphs, so what a short text must say belongs at the front; a plot
 * has just three and loses nothing.
 */
function outlineOf(home: Home): Outline {
  const kind = kindOf(home);
  const isFlat = kind === 'flat';
  const closings = home.status === 'comingSoon' ? CLOSINGS_BEFORE_THE_SALE : CLOSINGS;
  const surroundings: Part = [SURROUNDINGS[kind], 2];
  if (home.livingArea === 0) {
    const plot: readonly Part[] = [
      [PLOT_OPENINGS, 1],
      [PLOTS, 2],
    ];
    return { headlines: HEADLINES.plot, paragraphs: [plot, [surroundings], [[closings, 1]]] };
  }
  if (home.isPresale) {
    return {
      headlines: UNBUILT_HEADLINES,
      paragraphs: [
        [
          [UNBUILT_OPENINGS, 1],
          [UNBUILT_STATES, 1],
        ],
        [[UNBUILT_INSIDES, 3]],
        [[UNBUILT_OUTSIDES, 1]],
        [surroundings],
        [[UNBUILT_CLOSINGS, 1]],
      ],
    };
  }
  const rooms: readonly Part[] = [
    [INSIDES, 2],
    [isFlat || kind === 'boat' ? KITCHENS : [...KITCHENS, ...KITCHENS_OF_HOUSES], 1],
  ];
  const outside: Part = [outsideOf(home, kind), isFlat ? 1 : 2];
  if (home.status === 'toRent') {
    const rentalKind = isFlat ? 'flat' : 'house';
    return {
      headlines: RENTAL_HEADLINES[rentalKind],
      paragraphs: [
        [
          [RENTAL_OPENINGS[rentalKind], 1],
          [RENTAL_STATES, 1],
        ],
        rooms,
        [outside],
        [surroundings],
        [[RENTAL_CLOSINGS, 2]],
      ],
    };
  }
  return {
    headlines: HEADLINES[kind],
    paragraphs: [
      [
        [OPENINGS[kind], 1],
        [STATES, 1],
      ],
      rooms,
      [outside],
      [surroundings],
      [[closings, 1]],
    ],
  };
}

function kindOf({ addressType, floor }: Home): HomeKind {
  // Comes before the address type, so a holiday home with a floor counts as a flat. Floor 0 does
  // too, as only undefined is let through.
  if (floor !== undefined) return 'flat';
  switch (addressType) {
    case AddressType.HolidayHouse:
    case AddressType.HolidayPlot:
      return 'holiday';
    case AddressType.Farm:
    case AddressType.HobbyFarm:
      return 'land';
    case AddressType.Houseboat:
      return 'boat';
    default:
      return 'house';
  }
}

function outsideOf({ addressType, hasBalcony, hasTerrace }: Home, kind: HomeKind): readonly Phrase[] {
  switch (kind) {
    case 'flat':
      if (addressType === AddressType.VillaApartment) return OUTSIDE_OF_FLATS.villa;
      // The balcony wins where a flat has both.
      return OUTSIDE_OF_FLATS[hasBalcony ? 'balcony' : hasTerrace ? 'terrace' : 'neither'];
    case 'holiday':
      return HOLIDAY_GARDENS;
    case 'land':
      return LAND;
    case 'boat':
      return DECKS;
    default:
      return GARDENS;
  }
}

/**
 * The first word also tells the gender: wordsOf takes en or et and the {t} ending from it, so
 * dette gives et and t. A type without an entry falls back to denne bolig.
 */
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
  [AddressType.FullYearPlot]: ['denne', 'grund', 'grunden'],
  [AddressType.HolidayPlot]: ['denne', 'grund', 'grunden'],
};

const SQUARE_METRES_PER_HECTARE = 10_000;
// Kept, as making one takes longer than the text.
const { format } = new Intl.NumberFormat('da-DK');

function wordsOf(home: Home, chance: Chance): Record<string, string> {
  const { road, livingArea, lotArea, rooms, yearBuilt, status, floor } = home;
  const [this_, noun, the] = NOUNS[home.addressType] ?? ['denne', 'bolig', 'boligen'];
  const town = townName(road.town);
  const isHouse = floor === undefined;
  const isSecret = status === 'comingSoon';
  const secretRoad = isHouse ? 'en rolig vej' : 'en rolig gade';
  // Rounded to tenths: 52,340 m² becomes 52 / 10 = 5.2 hectares. 19,400 m² gives 1.9 and is
  // therefore written in square metres.
  const hectares = Math.round(lotArea / (SQUARE_METRES_PER_HECTARE / 10)) / 10;
  return {
    denne: this_,
    en: this_ === 'denne' ? 'en' : 'et',
    t: this_ === 'denne' ? '' : 't',
    bolig: noun,
    boligen: the,
    // A flat is bought by one person, a house by a family.
    du: isHouse ? 'I' : 'du',
    dig: isHouse ? 'jer' : 'dig',
    by: town,
    iby: inTown(road.town),
    vedby: isIsland(road.town) ? inTown(road.town) : `ved ${town}`,
    udenforby: isIsland(road.town) ? inTown(road.town) : `uden for ${town}`,
    // A home that is coming soon keeps its road to itself.
    vej: isSecret ? secretRoad : road.name,
    paavej: isSecret ? `${isHouse ? 'på' : 'i'} ${secretRoad}` : onRoad(road),
    areal: String(livingArea),
    grund: format(lotArea),
    jord: hectares < 2 ? `${format(lotArea)} m²` : `${format(hectares)} hektar`,
    vaerelser: rooms === 1 ? 'ét værelse' : `${rooms} værelser`,
    aar: String(yearBuilt),
    minutter: String(Math.round(chance.between(3, 14))),
  };
}

/** With a capital letter the word begins a sentence. */
function fillIn(phrase: string, words: Record<string, string>) {
  // \w matches no æ, ø or å, hence names such as aar and paavej. {Boligen} looks up boligen and
  // gives Villaen for a villa. An unknown name becomes an empty string.
  return phrase.replace(/{(\w+)}/g, (_, name: string) => {
    const word = words[name.toLowerCase()] ?? '';
    return /^[A-Z]/.test(name) ? word.charAt(0).toUpperCase() + word.slice(1) : word;
  });
}

function pickSome(phrases: readonly string[], count: number, chance: Chance) {
  const left = [...phrases];
  // splice takes each phrase out of the copy, so none is drawn twice, and the range shrinks with
  // what is left. A list shorter than count gives all it has.
  return Array.from({ length: Math.min(count, left.length) }, () =>
    left.splice(Math.floor(chance.next() * left.length), 1),
  ).flat();
}
