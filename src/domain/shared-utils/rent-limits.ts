const LIMITS = ['rentMin', 'rentMax', 'depositMin', 'depositMax'] as const;

type RentLimits = { readonly [limit in (typeof LIMITS)[number]]?: number | null };

/**
 * What a search for homes for rent says about their rent and deposit. The backend's saved searches have no room for it,
 * so it is kept on the device.
 */
export function rentLimits(search: RentLimits = {}): { [limit in keyof RentLimits]?: number } {
  return Object.fromEntries(
    LIMITS.flatMap((limit) => {
      const value = search[limit] ?? undefined;
      return value === undefined ? [] : [[limit, value]];
    }),
  );
}
