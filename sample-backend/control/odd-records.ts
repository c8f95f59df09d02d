type Json = Record<string, unknown>;

/** Ways in which a record can go wrong. Each changes it in place, and tells whether it found what it needs. */
const ODDITIES: readonly ((record: Json) => boolean)[] = [
  (record) => remove(record, 'address'),
  (record) => remove(record, 'metadata'),
  (record) => pictureSources(record).some((source) => remove(source, 'size')),
  (record) => replace(record, 'images', 'ingen'),
  (record) => replace(record, 'priceCash', 'efter aftale'),
  (record) => replace(record, 'price', { amount: null }),
  (record) => replace(record, 'coordinates', null),
  (record) => replace(record, 'query', []),
  (record) => replace(record, 'timeOnMarket', { total: null }),
  (record) => replace(record, 'events', null),
  (record) => replace(record, 'realtor', { realtorBranch: 7 }),
  (record) => replace(record, 'registrations', [null]),
  (record) => replace(record, 'name', 1234),
  (record) => replace(record, 'date', 'i morgen'),
  (record) => remove(record, 'municipality'),
  (record) => replace(record, 'savedSearchName', null),
];

/**
 * The answer with one of its records gone wrong. Which one and how follows from the turn alone, so that a journey
 * meets the same oddities on every run. An answer without a record that fits stays as it is.
 */
export function makeOdd(answer: unknown, turn: number): unknown {
  const records = recordsIn(answer);
  for (let attempt = 0; attempt < ODDITIES.length && records.length > 0; attempt++) {
    const oddity = ODDITIES[(turn + attempt) % ODDITIES.length];
    const record = records[(turn * 7) % records.length];
    if (record && oddity?.(record)) return answer;
  }
  return answer;
}

/** The members of the lists of an answer, or the answer itself where it is a single record. */
function recordsIn(answer: unknown): Json[] {
  if (Array.isArray(answer)) return answer.flat().filter(isRecord);
  if (!isRecord(answer)) return [];
  const lists = Object.values(answer).filter(Array.isArray);
  const isPage = Object.keys(answer).length - lists.length < 2 && lists.length > 0;
  return isPage ? lists.flat().filter(isRecord) : [answer];
}

function isRecord(value: unknown): value is Json {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

function remove(record: Json, field: string) {
  const isThere = field in record;
  delete record[field];
  return isThere;
}

function replace(record: Json, field: string, value: unknown) {
  if (!(field in record)) return false;
  record[field] = value;
  return true;
}

function pictureSources({ images, defaultImage }: Json) {
  return [images, defaultImage].flat().flatMap((image) => {
    const sources = isRecord(image) ? image.imageSources : undefined;
    return Array.isArray(sources) ? sources.filter(isRecord) : [];
  });
}
