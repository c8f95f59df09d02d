/** Days counted from today, negative for the past. */
export function dayFrom(today: Date, days: number, hour = 10, minute = 0) {
  const day = new Date(today);
  day.setDate(day.getDate() + days);
  day.setHours(hour, minute);
  return day;
}

/** YYYY-MM-DD */
export function dateText(day: Date) {
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return `${day.getFullYear()}-${twoDigits(day.getMonth() + 1)}-${twoDigits(day.getDate())}`;
}
