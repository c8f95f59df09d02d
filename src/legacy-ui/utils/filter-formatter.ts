import { filterFormatter as formatFilter } from '@/legacy-ui/hooks/filter-hooks/filter-formatter';

/** What one active filter is called. The wider gap in the largest basement is part of its text. */
export function filterFormatter(key: string, value: unknown): string | undefined {
  const label = formatFilter(key, value);
  return key === 'basementAreaMax' ? label?.replace(' m2', '  m2') : label;
}
