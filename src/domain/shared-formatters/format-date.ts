import { tz } from '@date-fns/tz';
import { format } from 'date-fns/format';
import { isPast } from 'date-fns/isPast';
import { isSameDay } from 'date-fns/isSameDay';
import { isValid } from 'date-fns/isValid';
import { da } from 'date-fns/locale/da';
import { parseISO } from 'date-fns/parseISO';

export { isPast, isSameDay };

/**
 * In the device's own time zone. Give the backend's text as it came: a date without a time stays that day
 * everywhere, where `new Date(text)` would make it the day before in Greenland.
 */
export function formatDate(date: Date | string, pattern: string): string {
  const day = typeof date === 'string' ? parseISO(date) : date;
  return isValid(day) ? format(day, pattern, { locale: da }) : '';
}

/** Danish wall-clock time, wherever it runs. */
export function formatUTCDate(date: Date | string, pattern: string): string {
  const inDenmark = tz('Europe/Copenhagen');
  const day = typeof date === 'string' ? parseISO(date, { in: inDenmark }) : date;
  return isValid(day) ? format(day, pattern, { locale: da, in: inDenmark }) : '';
}
