const LIMITS = ['rentMin', 'rentMax', 'depositMin', 'depositMax'] as const;

type RentLimits = { readonly [limit in (typeof LIMITS)[number]]?: number | null };

/**
 * What a search for homes for rent says about their rent and deposit. Not every backend has room for it in its saved
 * searches, so it is kept on the device too.
 */
export function rentLimits(search: RentLimits = {}): { [limit in keyof RentLimits]?: number } {
  return Object.fromEntries(
    LIMITS.flatMap((limit) => {
      const value = search[limit] ?? undefined;
      return value === undefined ? [] : [[limit, value]];
    }),
  );
}

export function hasRentLimits(search: RentLimits): boolean {
  return Object.keys(rentLimits(search)).length > 0;
}

export function withoutRentLimits<Query extends RentLimits>(query: Query) {
  const { rentMin, rentMax, depositMin, depositMax, ...others } = query;
  return others;
}
