import type { ZipCodeFilter } from '@/domain/search/search-filters';

/** As "8000 Aarhus C". A search from the backend may know the name alone. */
export function zipCodeText({ zipCode, name }: ZipCodeFilter): string {
  return [zipCode, name].filter(Boolean).join(' ');
}
