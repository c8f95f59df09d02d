import { Chance } from './chance';
import { createID } from './ids';
import type { Municipality, RealtorChain, RealtorOffice, Town } from './world';

/** Invented, so that nobody is named. */
const CHAINS = [
  'Fyrtårn Bolig',
  'Egelund & Strand',
  'Tagryg Mæglerne',
  'Solsiden Ejendomme',
  'Kastanjehuset',
  'Nøglekrogen',
  'Havn & Have',
  'Vindrosen Bolig',
  'Stenhøj Mæglere',
  'Lygten Ejendomme',
];

/** One or more offices in every municipality, of different chains. */
export function openOffices(municipalities: readonly Municipality[], towns: readonly Town[]) {
  const chance = new Chance('realtors');
  const chains = CHAINS.map(
    (name, index): RealtorChain => ({ index, branchID: createID(chance), name, domain: domainOf(name) }),
  );
  return municipalities
    .flatMap((municipality) => {
      const places = towns.filter((town) => town.municipality === municipality);
      const offices = Math.min(chains.length, 2 + Math.round(municipality.population / 35_000));
      const first = Math.floor(chance.next() * chains.length);
      return Array.from({ length: offices }, (_, office) => ({
        realtorID: createID(chance),
        // Three lies apart from ten, so that neighbours don't have the same chains in the same order.
        chain: chains[(first + office * 3) % chains.length] as RealtorChain,
        municipality,
        town: places[office % places.length] as Town,
      }));
    })
    .map((office, index): RealtorOffice => ({ index, ...office }));
}

function domainOf(name: string) {
  const letters = name.toLowerCase().replace(/æ/g, 'ae').replace(/ø/g, 'oe').replace(/å/g, 'aa');
  // A name that is kept for examples, so that no mail reaches anybody.
  return `${letters.replace(/[^a-z]+/g, '')}.example`;
}
