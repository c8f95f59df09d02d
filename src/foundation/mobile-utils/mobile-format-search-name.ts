import type { UserSearch } from '@/domain/search/user-search';
import { formatSearchName } from '@/domain/shared-formatters/format-search-name';

/** A circle is named as it is in the search field, and not after the whole country. */
export function mobileFormatSearchName(search: Pick<UserSearch, 'query'>): string {
  const name = formatSearchName(search);
  return search.query.radius ? name.replace(/^Danmark\b/, 'Din lokation') : name;
}
