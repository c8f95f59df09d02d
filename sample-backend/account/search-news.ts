import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { SearchScope } from '@/api-client/enums';
import { dateText, dayFrom } from '../records/days';
import { createHomeFilter } from '../search/home-filter';
import { homesInOrder } from '../search/sort-homes';
import type { Home, World } from '../world/world';
import { readSavedQuery } from './read-saved-query';
import type { StoredSearch } from './saved-things';

/** Today and the three days before, as the app counts the new homes of a search. */
const DAYS = 4;
/** A small town has quiet weeks, but the screens need something to show: lower prices and homes that come soon. */
const QUIET_DAYS = 14;

type SearchNews = { isNew: Home[]; priceChanges: Home[]; previews: Home[] };

/** What came on the market, or changed its price, in the last days and meets a saved search; by date. */
export function newsAboutSearch({ query, createdAt }: StoredSearch, world: World): Map<string, SearchNews> {
  // What has been sold is no news to someone who looks for a home.
  if (query.scope === SearchScope.Sold) return new Map();
  const isRental = query.scope === SearchScope.Rent;
  const newest = homesInOrder(world, 'timeOnMarket').filter(createHomeFilter(world, readSavedQuery(query)));
  const listed = newest.filter(({ status }) => status === (isRental ? 'toRent' : 'forSale'));
  const isNew = listed.filter(({ daysOnMarket }) => daysOnMarket < DAYS);
  // Where these lie is told only roughly, so no search finds them in an area, on a road or in a part of a town.
  const isExact =
    query.polygon || query.radius || [...(query.roads ?? []), ...(query.placeNames ?? [])].length > 0;
  const hasPreviews = !isRental && !isExact;
  const previews = newest.filter(({ status }) => status === 'comingSoon' && hasPreviews);

  const daysSaved = differenceInCalendarDays(world.today, createdAt);
  const newsOfLast = (days: number) => {
    // What happened before the search was saved is told on that day.
    const dates = Array.from({ length: days }, (_, daysAgo) =>
      dateText(dayFrom(world.today, -Math.min(daysAgo, daysSaved))),
    );
    const news = new Map<string, SearchNews>();
    for (const date of new Set(dates)) {
      const isOfDay = (daysAgo = days) => dates[daysAgo] === date;
      const ofDay = {
        isNew: isNew.filter((home) => isOfDay(home.daysOnMarket)),
        priceChanges: listed.filter((home) => isOfDay(home.lastPriceDropDaysAgo)),
        previews: previews.filter((home) => isOfDay(home.daysOnMarket)),
      };
      if (countNews(ofDay) > 0) news.set(date, ofDay);
    }
    return news;
  };
  const news = newsOfLast(DAYS);
  return news.size > 0 ? news : newsOfLast(QUIET_DAYS);
}

export function countNews({ isNew, priceChanges, previews }: SearchNews) {
  return isNew.length + priceChanges.length + previews.length;
}
