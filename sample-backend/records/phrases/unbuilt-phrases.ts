/*
 * Holds the sentence templates for the listing of a home that isn't built yet, one list for each
 * part of the text, from headline to closing. The words in braces are slots for details of the
 * home. Lists of plain strings put no condition on the home, while phrases passed to only come
 * with a test on its floor or balcony.
 */
import { only, type Phrase } from './phrase';

/** For homes that are sold before they are built: nobody has lived there, and nothing can be seen yet. */
export const UNBUILT_HEADLINES: readonly Phrase[] = [
  'Ny{t} {bolig} {iby} med indflytning i {aar}',
  'Nybyggeri {paavej}: {vaerelser} på {areal} m²',
  'Flyt ind som de første i {aar}',
  'Nybygget {bolig} med lavt energiforbrug',
];

export const UNBUILT_OPENINGS: readonly Phrase[] = [
  '{Paavej} {iby} opføres {denne} {bolig} på {areal} m² med {vaerelser}.',
  'Her bygges {en} ny{t} {bolig} på {areal} m² med {vaerelser} og et lavt energiforbrug.',
  'Snart kan {du} flytte ind i {en} helt ny{t} {bolig} {iby}.',
];

/**
 * Every phrase here has the slot {aar}, so a home that gets one needs a year to put in it.
 */
export const UNBUILT_STATES: readonly Phrase[] = [
  'Byggeriet er i gang, og indflytning er planlagt til {aar}.',
  'Det er stadig muligt at vælge køkken, gulve og fliser, før {boligen} står færdig i {aar}.',
  '{Boligen} bygges efter de nyeste energikrav og står klar i {aar}.',
];

/**
 * With neither slots nor tests, these must suit a house as well as a flat.
 */
export const UNBUILT_INSIDES: readonly Phrase[] = [
  'Køkken og stue bliver ét stort rum med vinduer fra gulv til loft.',
  'Der lægges gulvvarme i alle rum, og ventilationen genvinder varmen.',
  'Værelserne får plads til både seng, skab og skrivebord.',
  'Badeværelset leveres med store fliser, bruseniche og væghængt toilet.',
  'Køkkenet leveres med hvidevarer og kan tilpasses efter ønske.',
];

/**
 * The first two tests are opposites, so a home meets exactly one of them. Floor 0 counts as a
 * floor, since only undefined means none.
 */
export const UNBUILT_OUTSIDES: readonly Phrase[] = [
  ...only(
    ({ floor }) => floor === undefined,
    'Haven afleveres med græs, hæk og flisebelagt terrasse.',
    'Ved indgangen kommer der carport og redskabsrum.',
  ),
  ...only(
    ({ floor }) => floor !== undefined,
    'Mellem bygningerne anlægges en grøn gård med cykelparkering.',
    'Ejendommen får elevator og ladestandere i gården.',
  ),
  ...only(({ hasBalcony }) => hasBalcony, 'Fra stuen bliver der udgang til egen altan.'),
];

export const UNBUILT_CLOSINGS: readonly Phrase[] = [
  'Se tegninger og materialer hos mægleren.',
  'Ring, og hør, hvad der stadig kan vælges.',
  'Prisen er fast, og bygherren stiller garanti.',
];
