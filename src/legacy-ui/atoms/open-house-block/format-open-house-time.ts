import { addMinutes } from 'date-fns/addMinutes';
import { parseISO } from 'date-fns/parseISO';
import { formatDate } from '@/domain/shared-formatters/format-date';

/** "D. 21-06-88 kl. 13:30 - 14:30", without the end when nobody knows how long it lasts. */
export function formatOpenHouseTime(start?: string, durationMinutes?: number): string {
  if (!start) return '';
  const end = durationMinutes
    ? ` - ${formatDate(addMinutes(parseISO(start), durationMinutes), 'HH:mm')}`
    : '';
  return `D. ${formatDate(start, 'dd-MM-yy')} kl. ${formatDate(start, 'HH:mm')}${end}`;
}
