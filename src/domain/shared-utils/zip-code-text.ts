import type { ZipCodeFilter } from '@/domain/search/search-filters';
import { formatZipCode } from '@/domain/shared-formatters/format-location';

/** Without the range to which it may belong, as the backend keeps it in a saved search. */
export function zipCodeText({ name, zipCode }: ZipCodeFilter): string {
  return formatZipCode({ name, zipCode });
}

/** What the backend looks for: the zip codes of one district go by the group that they share. */
export function searchedCode({ group, zipCode }: ZipCodeFilter): string | [] {
  return group || zipCode?.toString() || [];
}
