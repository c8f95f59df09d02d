import type { UserSearch } from '@/domain/search/user-search';
import { formatSearchQueryName } from '@/domain/shared-formatters/format-search-name';

/** A circle is named as it is in the search field, and not after the whole country. */
export function mobileFormatSearchName({ query }: Pick<UserSearch, 'query'>, details?: string[]): string {
  const name = formatSearchQueryName(query, details);
  return query.radius ? name.replace(/^Danmark\b/, 'Din lokation') : name;
}
