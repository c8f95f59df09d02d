import { SearchScope } from '@/api-client/enums';
import { PREVIEW_FILTERS } from '@/api-client/operations/preview-operations';
import { dateText, dayFrom } from '../records/days';
import { createHomeFilter } from '../search/home-filter';
import { homesInOrder } from '../search/sort-homes';
import type { Home, HomeStatus, World } from '../world/world';
import { readSavedQuery } from './read-saved-query';
import type { StoredSearch } from './saved-things';

/** Today and the three days before, as the app counts the new homes of a search. */
const DAYS = 4;
/** A small town has quiet weeks, but the screens need something to show: lower prices and homes that come soon. */
const QUIET_DAYS = 14;

type SearchNews = { isNew: Home[]; priceChanges: Home[]; previews: Home[] };

/**
 * What came on the market, or changed its price, in the last days and meets a saved search; by date. Also of the days before it
 * was saved, or nobody would see the screens.
 */
export function newsAboutSearch(
  { query }: Pick<StoredSearch, 'query'>,
  world: World,
): Map<string, SearchNews> {
  // What has been sold is no news to someone who looks for a home.
  if (query.scope === SearchScope.Sold) return new Map();
  const isRental = query.scope === SearchScope.Rent;
  const newest = (status: HomeStatus, known?: readonly string[]) =>
    homesInOrder(world, 'timeOnMarket', status).filter(createHomeFilter(world, readSavedQuery(query, known)));
  const listed = newest(isRental ? 'toRent' : 'forSale');
  const isNew = listed.filter(({ daysOnMarket }) => daysOnMarket < DAYS);
  // Where these lie is told only roughly, so no search finds them in an area, on a road or in a part of a town.
  const isExact =
    query.polygon || query.radius || [...(query.roads ?? []), ...(query.placeNames ?? [])].length > 0;
  const previews = isRental || isExact ? [] : newest('comingSoon', PREVIEW_FILTERS);

  const newsOfLast = (days: number) => {
    const news = new Map<string, SearchNews>();
    for (let daysAgo = 0; daysAgo < days; daysAgo++) {
      const ofDay = {
        isNew: isNew.filter(({ daysOnMarket }) => daysOnMarket === daysAgo),
        priceChanges: listed.filter(({ lastPriceDropDaysAgo }) => lastPriceDropDaysAgo === daysAgo),
        previews: previews.filter(({ daysOnMarket }) => daysOnMarket === daysAgo),
      };
      if (countNews(ofDay) > 0) news.set(dateText(dayFrom(world.today, -daysAgo)), ofDay);
    }
    return news;
  };
  const news = newsOfLast(DAYS);
  return news.size > 0 ? news : newsOfLast(QUIET_DAYS);
}

export function countNews({ isNew, priceChanges, previews }: SearchNews) {
  return isNew.length + priceChanges.length + previews.length;
}
