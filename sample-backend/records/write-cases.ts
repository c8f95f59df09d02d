import type { Home, World } from '../world/world';
import { caseSummary } from './case-record';

/** Some twenty megabytes. */
const MOST_KEPT = 5000;
const COMMA = Buffer.from(',');

/** Writes the answer of a search. A map asks for the same hundreds of homes at every move, so each is written once. */
export function createCasesWriter(world: World) {
  const kept = new Map<string, Buffer>();

  const write = (home: Home, origin: string, photos?: number) => {
    const key = `${home.index} ${photos} ${origin}`;
    const text = kept.get(key) ?? Buffer.from(JSON.stringify(caseSummary(home, world, origin, photos)));
    if (kept.size >= MOST_KEPT) kept.clear();
    kept.set(key, text);
    return text;
  };

  return (homes: readonly Home[], totalHits: number, origin: string, photos?: number) => {
    const cases = homes.flatMap((home) => [COMMA, write(home, origin, photos)]).slice(1);
    return Buffer.concat([Buffer.from('{"cases":['), ...cases, Buffer.from(`],"totalHits":${totalHits}}`)]);
  };
}
