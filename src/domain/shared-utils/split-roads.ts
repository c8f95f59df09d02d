import type { ZipCodeFilter } from '@/domain/search/search-filters';

/** Parts "Skolevej, 8000 Aarhus C" into the road and its zip code. */
export function splitRoads(texts: readonly string[]): { roads: string[]; zipCodes: ZipCodeFilter[] } {
  const parts = texts.map((text) => text.split(','));
  return {
    roads: parts.map(([road = '']) => road),
    zipCodes: parts.flatMap(([, zipCode]) => (zipCode ? parseZipCode(zipCode.trim()) : [])),
  };
}

/** Of a range of codes, as in "1050-1473 København K", the first one stands for all. */
export function parseZipCode(text: string): ZipCodeFilter {
  const [code = '', ...name] = text.split(' ');
  return { zipCode: Number.parseInt(code, 10), name: name.join(' ') };
}
