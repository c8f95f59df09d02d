import type { Case } from '@/api-client/records/case';
import { createCase } from '@/domain/domain-cases/create-case';

/** Cards are drawn again only for another object, so the same home has to give the same one each time. */
export const toCaseModel = oncePerRecord((listing: Case) => createCase(listing));

/** A home with its heart. */
export function withFavorite<Home extends object>(
  home: Home,
  favorite: boolean,
): Home & { favorite: boolean } {
  return (favorite ? withHeart : withoutHeart)(home) as Home & { favorite: boolean };
}

const withHeart = oncePerRecord((home: object) => ({ ...home, favorite: true }));
const withoutHeart = oncePerRecord((home: object) => ({ ...home, favorite: false }));

function oncePerRecord<Source extends object, Result>(make: (source: Source) => Result) {
  const made = new WeakMap<Source, Result>();
  return (source: Source): Result => {
    const result = made.get(source) ?? make(source);
    made.set(source, result);
    return result;
  };
}
