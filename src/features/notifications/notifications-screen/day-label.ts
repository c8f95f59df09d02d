import { isValid } from 'date-fns/isValid';
import { formatDate } from '@/domain/shared-formatters/format-date';

export const DAY_MS = 24 * 60 * 60 * 1000;

/** "I dag", "I går" or "5. maj". Days change with the backend's clock, which knows no time zones. */
export function dayLabel(date: string, now: Date): string {
  const day = calendarDay(new Date(date));
  if (day === calendarDay(now)) return 'I dag';
  if (day === calendarDay(new Date(now.getTime() - DAY_MS))) return 'I går';
  return formatDate(date, 'd. MMMM');
}

function calendarDay(moment: Date) {
  return isValid(moment) && moment.toISOString().slice(0, 'YYYY-MM-DD'.length);
}
