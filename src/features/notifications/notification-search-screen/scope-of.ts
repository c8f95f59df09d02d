import type { Case } from '@/api-client/records/case';
import type { MobileSearchScope } from '@/domain/search/search-filters';
import { isForRent } from '../../saved/favorites-screen/saved-sections';

/** Searches among homes for rent can be saved, too. */
export function scopeOf(home: Pick<Case, 'distinction'>): MobileSearchScope {
  return isForRent(home) ? 'rent' : 'on_market';
}
