import type { Case } from '@/api-client/records/case';
import { isForRent } from '@/domain/domain-cases/is-for-rent';
import type { MobileSearchScope } from '@/domain/search/search-filters';

/** Searches among homes for rent can be saved, too. */
export function scopeOf(home: Pick<Case, 'distinction'>): MobileSearchScope {
  return isForRent(home) ? 'rent' : 'on_market';
}
