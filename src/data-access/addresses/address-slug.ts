/** An address slug ends in the address id or, for some addresses, in a key of 19 characters. */

const ADDRESS_ID = /^[\da-f]{8}-[\da-f]{4}-[\da-f]{4}-[\da-f]{4}-[\da-f]{12}$/i;

export function extractIDfromSlug(slug = ''): string {
  return slug.slice(-36);
}

export function extractGstkvhxfromSlug(slug = ''): string {
  return slug.slice(-19);
}

export function isSlugEndsWithAddressID(slug?: string): boolean {
  return ADDRESS_ID.test(extractIDfromSlug(slug));
}
