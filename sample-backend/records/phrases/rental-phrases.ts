/*
 * Holds the Danish sentences for homes to let, split into headline, opening, state and closing.
 * Plain strings suit every home of their list, while those wrapped in only carry a test that
 * phrasesFor runs against the home. The words in braces are still to be filled in when a phrase
 * comes out of that filter.
 */
import { isCheapToHeat, isLarge, isSettled, only, type Phrase } from './phrase';

type RentalKind = 'house' | 'flat';

export const RENTAL_HEADLINES: Record<RentalKind, readonly Phrase[]> = {
  house: [
    '{Bolig} med have til leje {iby}',
    'Lej {en} {bolig} {paavej}',
    'Rolig vej, egen have og god plads',
    'Indflytningsklar{t} {bolig} {iby}',
    '{Vaerelser} på {areal} m² med egen have',
    ...only(isLarge, '{Areal} m² med plads til hele familien'),
  ],
  flat: [
    'Lys {bolig} til leje {iby}',
    '{Vaerelser} på {areal} m² {paavej}',
    'Indflytningsklar {bolig} {iby}',
    'Velholdt {bolig} i en rolig ejendom',
    'God {bolig} tæt på indkøb og bus',
    'Velindrettet {bolig} på {areal} m²',
    'Nymalet {bolig} med {vaerelser}',
    'Lej {en} {bolig} {paavej}',
    'Bo til leje midt {iby}',
    ...only(({ rooms }) => rooms >= 3, 'Delevenlig {bolig} {paavej}'),
    ...only(({ hasBalcony }) => hasBalcony, '{Bolig} med altan til leje {iby}'),
  ],
};

/**
 * Houses speak to "I" and flats to "du", so a sentence can't move between the lists unchanged. The
 * house list writes "ledig{t}" because its noun may be neuter, as "rækkehus" is.
 */
export const RENTAL_OPENINGS: Record<RentalKind, readonly Phrase[]> = {
  house: [
    '{Paavej} {iby} kan I nu leje {en} {bolig} med {vaerelser} og egen have.',
    '{Denne} {bolig} på {areal} m² {iby} er nu ledig{t} til leje.',
    'Her får I have, ro og god plads uden at skulle købe.',
    'Leder I efter {en} {bolig} til leje {iby}? Her er {areal} m² fordelt på {vaerelser}.',
  ],
  flat: [
    '{Denne} lyse {bolig} på {areal} m² {paavej} er nu ledig til leje.',
    'Midt {iby} kan du leje {denne} velholdte {bolig} med {vaerelser}.',
    'Velkommen til {vej}, hvor du får {areal} m² med god planløsning og masser af lys.',
    'Leder du efter en {bolig} til leje {iby}? Her er {areal} m², der er klar til indflytning.',
  ],
};

/**
 * These are not split by kind, so the buyer's pronoun stays in braces. A home without an energy
 * label counts as G and fails isCheapToHeat.
 */
export const RENTAL_STATES: readonly Phrase[] = [
  '{Boligen} er nymalet, og gulvene er slebet.',
  'Alt er klar til, at {du} kan flytte ind.',
  'Indretningen er gennemtænkt og gør hverdagen let.',
  ...only(isSettled, 'Udlejeren har løbende sat {boligen} i stand.'),
  ...only(isCheapToHeat, 'Huset er godt isoleret, så varmeregningen er til at forstå.'),
];

/**
 * Pets are welcomed only on an explicit true, so an unknown answer promises nothing.
 */
export const RENTAL_CLOSINGS: readonly Phrase[] = [
  'Skriv kort om {dig} selv, når {du} svarer, så vender vi hurtigt tilbage.',
  'Forbrug af vand og varme afregnes efter måler.',
  'Fremvisning sker efter aftale, og vi svarer inden for et par dage.',
  'Depositum svarer til tre måneders husleje.',
  ...only(({ rental }) => rental?.petsAllowed === true, 'Husdyr er velkomne efter aftale.'),
  ...only(({ rental }) => rental?.longestMonths === undefined, 'Lejemålet er uden tidsbegrænsning.'),
];
