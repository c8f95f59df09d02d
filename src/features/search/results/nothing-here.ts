import { formatYearsPeriod } from '@/domain/shared-formatters/format-range';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { hasArea } from '@/services/mobile-search/search-area';
import { useStored } from '@/state/use-stored';

/** Where the map shows none of the homes. The list beside it says the same. */
const NOTHING_HERE = { title: 'Ingen boliger her', text: 'Zoom ud, eller ændr dine filtre.' };

/** Where there are none beyond the map, either: no other look at it would help. */
const NOTHING_ANYWHERE = { title: 'Ingen boliger i søgningen', text: 'Prøv at justere kriterierne.' };

/** A place is searched as long as some of it is in sight, a circle or a drawing however far people move the map away. */
const OUTSIDE_AREA = {
  title: 'Ingen boliger her',
  text: 'Du søger i et andet område. Gå tilbage til det, eller fjern det fra søgningen.',
  wayBack: 'Vis området',
};

const OUTSIDE_COUNTRY = {
  title: 'Ingen boliger her',
  text: 'Kortet er uden for Danmark.',
  wayBack: 'Vis hele Danmark',
};

type Nothing = { title: string; text: string; wayBack?: string };

export function useNothingHere(): Nothing {
  const isAway = useStored(mobileSearchQuery.isAreaOutOfSight$);
  const filters = useStored(mobileSearchQuery.filters$);
  if (!isAway) return NOTHING_HERE;
  return hasArea(filters) ? OUTSIDE_AREA : OUTSIDE_COUNTRY;
}

/** The map of sold homes brings years of its own, so a list may have had some. */
export function useNothingAnywhere(): Nothing {
  const { scope, yearSoldFrom, yearSoldTo } = useStored(mobileSearchQuery.filters$);
  if (scope !== 'sold' || !(yearSoldFrom || yearSoldTo)) return NOTHING_ANYWHERE;
  const period = formatYearsPeriod(yearSoldFrom, yearSoldTo);
  return { ...NOTHING_ANYWHERE, text: `Kortet viser dem, der er solgt ${period}. Vælg andre år i filtrene.` };
}
