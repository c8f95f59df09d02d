/*
 * Describes the realtor who offers the rental, with ratings, sales shares and statistics. Much of
 * it is computed while the module loads: the question lists become answered questions, and FIGURES
 * is repeated for places in PLACES to give the entries per area. In sales shares and statistics
 * alike, an entry without addressType is the total over all homes, and one without location fields
 * counts for all areas. Nothing is random, so tests can rely on the numbers.
 */
import type { AddressType, RealtorStatsLocationType } from '@/api-client/enums';
import type {
  Realtor,
  RealtorLocationLists,
  RealtorQuestion,
  RealtorSalesPercentage,
  RealtorStatistic,
} from '@/api-client/records/realtor';
import { branchLogo, largePicture, withoutMimeType } from './pictures';

const realtorID = '90c3e7f8-5a1b-4d26-b9e4-7f2068d1c3ab';

/**
 * Asked of buyers and sellers alike; both lists end with this question and the next.
 */
const OVERALL = 'Hvor tilfreds er du samlet set med ejendomsmæglerforretningen?';
const RECOMMEND = 'Vil du anbefale ejendomsmæglerforretningen til andre?';

const BUYER_QUESTIONS = [
  'Hvor tilfreds er du med den første kontakt til forretningen?',
  'Hvor tilfreds er du med fremvisningen af boligen?',
  'Hvor tilfreds er du med oplysningerne om boligen?',
  'Hvor tilfreds er du med forløbet frem til overtagelsen?',
  OVERALL,
  RECOMMEND,
];

const SELLER_QUESTIONS = [
  'Hvor tilfreds er du med vurderingen af din bolig?',
  'Hvor tilfreds er du med rådgivningen om prisen?',
  'Hvor tilfreds er du med salgsmaterialet?',
  'Hvor tilfreds er du med markedsføringen af din bolig?',
  'Hvor tilfreds er du med fremvisningerne?',
  'Hvor tilfreds er du med kontakten undervejs i salget?',
  'Hvor tilfreds er du med forhandlingen med køber?',
  'Hvor tilfreds er du med handlens afslutning?',
  OVERALL,
  RECOMMEND,
];

/** The places in which the office sells; two in some kinds of area. */
const PLACES: Record<RealtorStatsLocationType, string[]> = {
  city: ['Søby Strand'],
  municipality: ['Søby', 'Blåbæk'],
  province: ['Fyn'],
  zip_code: ['5999', '5998'],
};

/** Per kind of home: share of homes sold, price, price per square metre, days on the market. */
const FIGURES: [addressType: AddressType, share: number, price: number, perArea: number, days: number][] = [
  ['condo', 71.4, 1_850_000, 21_300, 64],
  ['cooperative', 66.7, 1_120_000, 14_800, 71],
  ['farm', 38.5, 4_300_000, 16_900, 212],
  ['holiday house', 52.1, 1_475_000, 18_200, 133],
  ['terraced house', 74.9, 2_050_000, 17_600, 58],
  ['villa', 61.3, 2_390_000, 15_700, 96],
];

/**
 * Calls the functions below while the module loads. They are hoisted, but PLACES, FIGURES and the
 * question lists are constants and must stay above, or loading ends in a ReferenceError. The slug
 * carries the id without its hyphens.
 */
export const rentalRealtor: Realtor = {
  _links: { self: { href: `/realtors/${realtorID}` } },
  realtorID,
  slug: `boligvaerket-soeby-strand-havnegade-2-1-5999-soeby-strand-${realtorID.replaceAll('-', '')}`,
  name: 'Boligværket Søby Strand',
  url: 'https://boligvaerket.example/soeby-strand',
  contactInformation: {
    roadName: 'Havnegade',
    houseNumber: '2',
    floor: '1',
    zipCode: 5999,
    cityName: 'Søby Strand',
    phone: '70000004',
    email: 'soeby@boligvaerket.example',
  },
  descriptionTitle: 'Din lokale mægler ved vandet',
  descriptionBody: [
    'Boligværket Søby Strand har solgt og udlejet boliger ved kysten i mere end tyve år.',
    'Vi bor her selv, og vi kender både de gamle fiskerhuse ved havnen og de nye kvarterer bag skoven.',
    'Når du sælger gennem os, får du én fast kontaktperson fra den første vurdering til den dag, nøglerne bliver overdraget.',
    'Vi holder åbent hus hver søndag, og kaffen er altid varm. Kom forbi til en uforpligtende snak om din bolig.',
  ].join('\n\n'),
  image: withoutMimeType(largePicture('f07c')),
  realtorBranch: {
    name: 'Boligværket',
    realtorBranchID: '2ad94c71-e8b6-4f05-a7d3-1b60f9c85e42',
    logo: withoutMimeType(branchLogo('9e35')),
  },
  isNew: false,
  preferred: true,
  associationOfDanishRealtorsMember: true,
  numberOfEmployees: 6,
  numberOfRealtors: 5,
  broadcast: { percentage: 48.7, target: 60 },
  rating: {
    buyer: { basis: 57, score: 8.9, state: 'valid' },
    seller: { basis: 83, score: 9.2, state: 'valid' },
  },
  ratings: {
    buyer: { questions: BUYER_QUESTIONS.map(toAnsweredQuestion) },
    seller: { questions: SELLER_QUESTIONS.map(toAnsweredQuestion) },
  },
  salesPercentages: {
    all: salesPercentages(),
    city: PLACES.city.flatMap((name) => salesPercentages('city', name)),
    municipality: [
      ...salesPercentages('municipality', 'Søby'),
      // Next door the office has sold condos only.
      ...salesPercentages('municipality', 'Blåbæk').filter(
        ({ addressType }) => !addressType || addressType === 'condo',
      ),
    ],
    province: PLACES.province.flatMap((name) => salesPercentages('province', name)),
    zip_code: salesPercentages('zip_code', '5999'),
  },
  stats: { open: statistics('open'), sold: statistics('sold') },
};

/**
 * Takes the index from map to make the questions differ: the first has a basis of 1,240 for the
 * province and 57 for the realtor, the tenth seller question 1,249 and 48.
 */
function toAnsweredQuestion(text: string, position: number): RealtorQuestion {
  return {
    text,
    scores: {
      province: { basis: 1_240 + position, score: 8.4 },
      realtor: { basis: 57 - position, score: 9.1, state: 'valid' },
    },
  };
}

/** One entry per kind of home, and the total last. */
function salesPercentages(
  locationType?: RealtorStatsLocationType,
  locationName?: string,
): RealtorSalesPercentage[] {
  // Undefined without a type, and spreading undefined adds nothing, so the entries for all areas
  // carry no location fields.
  const location = locationType && { locationType, locationName };
  return [
    ...FIGURES.map(([addressType, salesPercentage]) => ({ addressType, salesPercentage, ...location })),
    { salesPercentage: 63.8, ...location },
  ];
}

/**
 * Open and sold get the same figures and differ in status only.
 */
function statistics(status: 'open' | 'sold'): RealtorLocationLists<RealtorStatistic> {
  // Joins the entries of all places of one kind: two municipalities with seven entries each make a
  // flat list of 14.
  const at = (locationType: RealtorStatsLocationType) =>
    PLACES[locationType].flatMap((locationName) => statisticsOfPlace(status, { locationType, locationName }));
  return {
    all: statisticsOfPlace(status),
    city: at('city'),
    municipality: at('municipality'),
    province: at('province'),
    zip_code: at('zip_code'),
  };
}

/**
 * Each place gets the full figures again, so the entries for all areas are not the sum of the
 * places.
 */
function statisticsOfPlace(
  status: 'open' | 'sold',
  location?: Pick<RealtorStatistic, 'locationType' | 'locationName'>,
): RealtorStatistic[] {
  const common = { ...location, status, priceChangePercentage: -3 };
  // The share is skipped in the destructuring. Amounts run from 2 for condos to 7 for villas,
  // presale amounts go 0, 1, 2, 0, 1, 2.
  const byKind = FIGURES.map(([addressType, , price, perAreaPrice, timeOnMarket], position) => ({
    ...common,
    addressType,
    amount: position + 2,
    presaleAmount: position % 3,
    price,
    perAreaPrice,
    timeOnMarket,
  }));
  // Gives 27 for amount (2 + 3 + 4 + 5 + 6 + 7) and 6 for presaleAmount.
  const sum = (field: 'amount' | 'presaleAmount') => byKind.reduce((total, entry) => total + entry[field], 0);
  // The total comes last and has no addressType. Only its two amounts are summed; price, price per
  // square metre and days are typed in and don't follow FIGURES.
  return [
    ...byKind,
    {
      ...common,
      amount: sum('amount'),
      presaleAmount: sum('presaleAmount'),
      price: 2_130_000,
      perAreaPrice: 17_100,
      timeOnMarket: 94,
    },
  ];
}
