import { addHours } from 'date-fns/addHours';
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
  // A text without a time zone is Danish already.
  if (typeof date === 'string' && !/T.*(Z|[+-]\d\d(:?\d\d)?)$/i.test(date)) return formatDate(date, pattern);
  const moment = typeof date === 'string' ? parseISO(date) : date;
  return isValid(moment) ? formatDate(toDanishClock(moment), pattern) : '';
}

/**
 * The engine of phones gives no offsets of time zones, so this knows the rule: summer time lasts from the last
 * Sunday of March to that of October, 1 o'clock UTC.
 */
function toDanishClock(moment: Date): Date {
  const year = moment.getUTCFullYear();
  const isSummer = moment >= lastSundayOf(year, MARCH) && moment < lastSundayOf(year, OCTOBER);
  const clock = addHours(moment, isSummer ? 2 : 1);
  return new Date(
    clock.getUTCFullYear(),
    clock.getUTCMonth(),
    clock.getUTCDate(),
    clock.getUTCHours(),
    clock.getUTCMinutes(),
    clock.getUTCSeconds(),
  );
}

const MARCH = 2;
const OCTOBER = 9;

/** Both months have 31 days. */
function lastSundayOf(year: number, month: number): Date {
  const lastWeekday = new Date(Date.UTC(year, month, 31)).getUTCDay();
  return new Date(Date.UTC(year, month, 31 - lastWeekday, 1));
}
