import { formatYearsPeriod } from '@/domain/shared-formatters/format-range';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';

/** Where the map shows none of the homes. The list beside it says the same. */
const NOTHING_HERE = { title: 'Ingen boliger her', text: 'Zoom ud, eller ændr dine filtre.' };

/** Where there are none beyond the map, either: no other look at it would help. */
const NOTHING_ANYWHERE = { title: 'Ingen boliger i søgningen', text: 'Prøv at justere kriterierne.' };

/** A place is searched as long as some of it is in sight, a circle or a drawing however far people move the map away. */
const OUTSIDE_AREA = {
  title: 'Ingen boliger her',
  text: 'Du søger i et andet område. Gå tilbage til det, eller fjern det fra søgningen.',
};

export function useNothingHere() {
  return useStored(mobileSearchQuery.isAreaOutOfSight$) ? OUTSIDE_AREA : NOTHING_HERE;
}

/** The map of sold homes brings years of its own, so a list may have had some. */
export function useNothingAnywhere() {
  const { scope, yearSoldFrom, yearSoldTo } = useStored(mobileSearchQuery.filters$);
  if (scope !== 'sold' || !(yearSoldFrom || yearSoldTo)) return NOTHING_ANYWHERE;
  const period = formatYearsPeriod(yearSoldFrom, yearSoldTo);
  return { ...NOTHING_ANYWHERE, text: `Kortet viser dem, der er solgt ${period}. Vælg andre år i filtrene.` };
}
