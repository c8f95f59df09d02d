import { useEffect, useState } from 'react';
import { DAY_MS } from './day-label';

/** The present day, also for those who leave the app open over night. */
export function useToday(): Date {
  const [today, setToday] = useState(() => new Date());
  useEffect(() => {
    const timer = setTimeout(() => setToday(new Date()), DAY_MS - (today.getTime() % DAY_MS));
    return () => clearTimeout(timer);
  }, [today]);
  return today;
}
