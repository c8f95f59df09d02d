/**
 * Turns the coverage records of an address into a list with one entry per broadband technology.
 * The nested answer is flattened first, then searched once for each technology by a keyword. The
 * values here serve both as the identity of a technology and as its Danish label.
 */
export const InternetConnectionTechnology = {
  Fiber: 'Fiber',
  Cobber: 'xDSL (Kobbernet)',
  Cable: 'Kabel-tv',
  Wireless: 'Fast trådløst',
} as const;
export type InternetConnectionTechnology =
  (typeof InternetConnectionTechnology)[keyof typeof InternetConnectionTechnology];

/** Speeds in Mbit/s; absent where the technology is not to be had. */
export type InternetConnection = {
  technology: InternetConnectionTechnology;
  downloadSpeed?: number;
  uploadSpeed?: number;
};

/**
 * Every level may be absent; toInternetConnections then works on an empty list of records.
 */
export type BroadbandCoverage = { daekninger?: { daekning?: CoverageRecord[] }[] };

type CoverageRecord = {
  teknologi?: string;
  download_udt_privat_mbits?: number;
  upload_udt_privat_mbits?: number;
};

/**
 * Must be in lower case, since they are sought in the lower-cased teknologi.
 */
const KEYWORDS: Record<InternetConnectionTechnology, string> = {
  [InternetConnectionTechnology.Fiber]: 'fiber',
  [InternetConnectionTechnology.Cobber]: 'xdsl',
  [InternetConnectionTechnology.Cable]: 'kabel',
  [InternetConnectionTechnology.Wireless]: 'trådløs',
};

/** Always the four technologies, in the same order. */
export function toInternetConnections(coverage?: BroadbandCoverage | null): InternetConnection[] {
  const records = (coverage?.daekninger ?? []).flatMap(({ daekning }) => daekning ?? []);
  return Object.values(InternetConnectionTechnology).map((technology) =>
    toInternetConnection(technology, records),
  );
}

export function toInternetConnection(
  technology: InternetConnectionTechnology,
  records: readonly CoverageRecord[],
): InternetConnection {
  // The first match wins, even if a later record is faster. A record "Fiber" with 1000 and 500
  // gives Fiber those speeds, and a technology without a match comes back with its name alone.
  const found = records.find(({ teknologi }) => teknologi?.toLowerCase().includes(KEYWORDS[technology]));
  if (!found) return { technology };
  return {
    technology,
    downloadSpeed: found.download_udt_privat_mbits,
    uploadSpeed: found.upload_udt_privat_mbits,
  };
}
