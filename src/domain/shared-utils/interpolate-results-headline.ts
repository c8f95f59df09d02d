import type { SearchFilters, SearchFiltersScope } from '@/domain/search/search-filters';
import { formatAddressTypeSynonym } from '@/domain/shared-formatters/format-address-type';
import { formatInLocation } from '@/domain/shared-formatters/format-location';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { filtersToAddressType, filtersToAddressTypesCount, filtersToLocationsCount } from './filter-counts';

/**
 * How many homes were found, of which kind and where: "1.234 huse til salg i Aarhus C". Empty where a
 * scope has no such sentence. The list's header cuts off the count, so the sentence begins with it. It can name another place
 * than the filters do.
 */
export function interpolateResultsHeadline(
  count: number,
  filters: Partial<SearchFilters>,
  elsewhere?: string,
): string {
  const sentences = filters.scope && SENTENCES[filters.scope];
  if (!sentences || !(count >= 0)) return '';

  const hasOnePlace = filtersToLocationsCount(filters) === 1;
  const hasOneKind = filtersToAddressTypesCount(filters) === 1;
  const homes = hasOneKind
    ? sentences.ofKind(formatAddressTypeSynonym(filtersToAddressType(filters)))
    : hasOnePlace
      ? sentences.atPlace
      : sentences.anywhere;
  const where = elsewhere ?? (hasOnePlace ? formatInLocation(filters) : 'i din søgning');
  return `${formatNumber(count)} ${homes} ${where}`;
}

type Sentences = { atPlace: string; anywhere: string; ofKind: (kind: string) => string };

const SENTENCES: { [scope in SearchFiltersScope]?: Sentences } = {
  on_market: {
    atPlace: 'boliger til salg',
    anywhere: 'boliger til salg',
    ofKind: (kind) => `${kind} til salg`,
  },
  sold: {
    atPlace: 'solgte boliger',
    anywhere: 'solgte boliger',
    ofKind: (kind) => `solgte ${kind}`,
  },
  rent: {
    atPlace: 'lejeboliger',
    anywhere: 'boliger til leje',
    ofKind: (kind) => `${kind} til leje`,
  },
  farm: {
    atPlace: 'ejendomme til salg',
    anywhere: 'ejendomme til salg',
    ofKind: (kind) => `${kind} til salg`,
  },
  preview: {
    atPlace: 'boliger kommer snart til salg',
    anywhere: 'boliger kommer snart til salg',
    ofKind: (kind) => `${kind} kommer snart til salg`,
  },
};
