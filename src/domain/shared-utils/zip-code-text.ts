import type { ZipCodeFilter } from '@/domain/search/search-filters';
import { formatZipCodeParts } from '@/domain/shared-constants/format-zip-code-parts';

/** As "8000 Aarhus C", and a range of codes with both ends: "1050-1473 København K". */
export function zipCodeTag({ name, zipCode, group }: ZipCodeFilter): string {
  // A search from the backend may know the name alone.
  return zipCode ? formatZipCodeParts(name, zipCode, group) : name;
}

/** The same without the range, as the backend keeps it in a saved search. */
export function zipCodeText({ name, zipCode }: ZipCodeFilter): string {
  return zipCodeTag({ name, zipCode });
}
