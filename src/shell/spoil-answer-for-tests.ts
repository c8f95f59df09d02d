import { FIELD_KINDS } from '@/api-client/records/field-kinds';

type Path = readonly (string | number)[];
type Oddity = { path: Path; held: unknown; value: unknown };
type Json = Record<string | number, unknown>;

const MOST_AT_A_TIME = 16;

/**
 * Gives the answer again and again, until every field of every kind of record in it has gone wrong: many at a time that
 * lie apart, but one alone that stands for more than itself. Every second entry of a list stays as it is, but for the
 * fields that no other entry has.
 */
export function spoilAnswer(answer: string, standsForMore: RegExp) {
  const alone: Oddity[][] = [];
  const together: Oddity[][] = [];
  for (const oddity of oddPlaces(JSON.parse(answer)).flatMap(oddities)) {
    const { path, held } = oddity;
    const isOwnList = path.length === 1 && Array.isArray(held);
    if (isOwnList || (standsForMore.test(path.join('.')) && !path.some(isIndex))) {
      alone.push([oddity]);
      continue;
    }
    const group = together.find(
      (others) => others.length < MOST_AT_A_TIME && others.every((other) => areApart(other, oddity)),
    );
    if (group) group.push(oddity);
    else together.push([oddity]);
  }
  return [...alone, ...together].map((group) => ({
    answer: spoil(answer, group),
    oddities: group.map(({ path, value }) => `${path.join('.')}: ${value}`),
    cost: alone.includes(group) ? Number.POSITIVE_INFINITY : costOf(group),
  }));
}

/** How many rows and sections may go: an odd entry of a list, and what consists of an odd record. */
function costOf(group: Oddity[]) {
  const parts = group.flatMap(({ path, held }) => {
    if (path.some(isIndex)) return path.slice(0, path.findIndex(isIndex) + 1).join('.');
    return typeof held === 'object' || typeof held === 'string' ? path.join('.') : [];
  });
  return new Set(parts).size;
}

/** One for each field of each kind of record. They take turns with the entries of lists. */
function oddPlaces(answer: unknown): { path: Path; held: unknown }[] {
  const places = new Map<string, { path: Path; held: unknown; isSpared: boolean }[]>();
  const collect = (value: unknown, path: Path, isSpared: boolean) => {
    if (Array.isArray(value)) {
      value.forEach((entry, index) => {
        collect(entry, [...path, index], isSpared || (index % 2 === 0 && value.length > 1));
      });
    } else if (typeof value === 'object' && value !== null) {
      for (const [name, inside] of Object.entries(value)) {
        const field = [...path, name].filter((step) => !isIndex(step)).join('.');
        places.set(field, [...(places.get(field) ?? []), { path: [...path, name], held: inside, isSpared }]);
        collect(inside, [...path, name], isSpared);
      }
    }
  };
  collect(answer, [], false);
  return [...places.values()].flatMap((all, turn) => {
    const paths = all.filter(({ isSpared }) => !isSpared);
    // What only the spared entries have goes wrong there.
    return (paths.length > 0 ? paths : all).filter((_, index, { length }) => index === turn % length);
  });
}

/** What is not of the kind that a field has to be does not get past the check of answers, and so is like null. */
function oddities({ path, held }: { path: Path; held: unknown }): Oddity[] {
  const kind = FIELD_KINDS.get(String(path.at(-1)));
  const values = kind === 'string' ? [null, 'ukendt'] : kind ? [null] : [null, 'ukendt', 7];
  return values.map((value) => ({ path, held, value }));
}

function areApart(one: Oddity, other: Oddity) {
  const [first, second] = [one, other].map(({ path }) => `${path.join('.')}.`) as [string, string];
  return !first.startsWith(second) && !second.startsWith(first);
}

function spoil(answer: string, group: Oddity[]) {
  const spoiled = JSON.parse(answer);
  for (const { path, value } of group) {
    const record = path.slice(0, -1).reduce((inside: Json, step) => inside[step] as Json, spoiled);
    record[path.at(-1) ?? ''] = value;
  }
  return JSON.stringify(spoiled);
}

function isIndex(step: string | number) {
  return typeof step === 'number';
}
