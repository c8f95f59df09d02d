import { METRES_PER_DEGREE, metresPerDegreeEast } from '../world/degrees';
import { isOnLand } from '../world/land';
import type { Road, Town } from '../world/world';

/** Postal districts whose name says where they are, as no one does who lives there. */
const SPOKEN_NAMES: Record<string, string> = {
  'Nykøbing F': 'Nykøbing Falster',
  'Nykøbing M': 'Nykøbing Mors',
  'Nykøbing Sj': 'Nykøbing Sjælland',
  'Brenderup Fyn': 'Brenderup',
  'Hurup Thy': 'Hurup',
  'Rødvig Stevns': 'Rødvig',
  'Stoholm Jyll': 'Stoholm',
  'Veksø Sjælland': 'Veksø',
  'Viby Sjælland': 'Viby',
};

const OTHER_PROVINCE_NAMES: Record<string, string> = {
  Sydjylland: 'Sønderjylland',
  'Vest- og Sydsjælland': 'Vestsjælland',
};

const ISLANDS = ['Amager', 'Fanø', 'Læsø', 'Rømø', 'Samsø', 'Sjællands Odde', 'Sydals'];
const QUARTERS = ['Christianshavn', 'Frederiksberg', 'Nørrebro', 'Vesterbro', 'Østerbro'];

/** "Tranbjerg" for "Tranbjerg J". */
export function spokenName(name: string) {
  return SPOKEN_NAMES[name] ?? name.replace(/ J$/, '');
}

/** "Vest- og Sydsjælland" is also looked for as "Vestsjælland", "vest og syd" or "Sjælland". */
export function provinceNames(name: string) {
  const withoutDirection = name.replace(/(nord|syd|vest|øst)(?=jylland|sjælland)/gi, ' ');
  return [name.replace('-', ''), withoutDirection, OTHER_PROVINCE_NAMES[name]].join(' ');
}

export function townName({ place, city }: Town) {
  return spokenName(place ?? city);
}

export function isIsland(town: Town) {
  return ISLANDS.includes(townName(town));
}

/** "i Odense", "på Østerbro" */
export function inTown(town: Town) {
  const name = townName(town);
  return `${ISLANDS.includes(name) || QUARTERS.includes(name) ? 'på' : 'i'} ${name}`;
}

/** "på Birkevej", "i Ribegade" */
export function onRoad({ name }: Road) {
  const isInside = /(gade|stræde|Gade|Stræde)$/.test(name) && !name.endsWith('brogade');
  return `${isInside ? 'i' : 'på'} ${name}`;
}

/** These can only be reached by ferry or by a long bridge: no train and no motorway goes there. */
const REMOTE = ['Bornholm', 'Fanø', 'Langeland', 'Læsø', 'Morsø', 'Samsø', 'Ærø'];

export function hasTrainsAndMotorways({ municipality }: Town) {
  return !REMOTE.includes(municipality.name);
}

const nearness = new Map<Town, boolean>();

/** Whether the sea is a short bicycle ride away. */
export function isByTheSea(town: Town) {
  const known = nearness.get(town) ?? looksOutOnTheSea(town);
  nearness.set(town, known);
  return known;
}

function looksOutOnTheSea({ latitude, longitude }: Town) {
  const metresEast = metresPerDegreeEast(latitude);
  return [1000, 2000, 3000].some((metres) =>
    Array.from({ length: 8 }, (_, turn) => (turn * Math.PI) / 4).some(
      (angle) =>
        !isOnLand([
          longitude + (metres * Math.cos(angle)) / metresEast,
          latitude + (metres * Math.sin(angle)) / METRES_PER_DEGREE,
        ]),
    ),
  );
}
