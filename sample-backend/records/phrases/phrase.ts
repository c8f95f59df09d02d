import type { Home } from '../../world/world';

type Fits = (home: Home) => boolean;

/** A sentence, and the homes of which it is true. */
export type Phrase = string | { text: string; fits: Fits };

/**
 * Each phrase can stand beside every other one of its kind. Words in braces are filled in: {t} is the ending that
 * an adjective takes before "rækkehus" and "sommerhus", {du} and {dig} speak to one buyer or to a family.
 */
export type HomeKind = 'house' | 'flat' | 'holiday' | 'land' | 'boat';

export function only(fits: Fits, ...texts: string[]): Phrase[] {
  return texts.map((text) => ({ text, fits }));
}

export function phrasesFor(home: Home, phrases: readonly Phrase[]): string[] {
  return phrases.flatMap((phrase) =>
    typeof phrase === 'string' ? phrase : phrase.fits(home) ? phrase.text : [],
  );
}

/** Old enough that something has been renewed since. */
export const isSettled: Fits = ({ yearBuilt }) => yearBuilt < 2005;
export const isOld: Fits = ({ yearBuilt }) => yearBuilt < 1940;
export const isRecent: Fits = ({ yearBuilt }) => yearBuilt >= 2010;
export const isCheapToHeat: Fits = ({ energyLabel = 'G' }) => energyLabel < 'D';
export const isLarge: Fits = ({ livingArea }) => livingArea >= 115;
export const isSmall: Fits = ({ livingArea }) => livingArea <= 70;
export const hasWayOut: Fits = ({ hasBalcony, hasTerrace }) => hasBalcony || hasTerrace;
export const isHighUp: Fits = ({ floor = '0' }) => Number(floor) >= 3;
/** Where cafés and shops are next door. */
export const isInTheCity: Fits = ({ road }) => road.town.character === 'flats';
