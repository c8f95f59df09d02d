import { SearchScope } from '@/api-client/enums';
import { dateText, dayFrom } from '../records/days';
import { createHomeFilter } from '../search/home-filter';
import { homesInOrder } from '../search/sort-homes';
import type { Home, World } from '../world/world';
import { readSavedQuery } from './read-saved-query';
import type { StoredSearch } from './saved-things';

const DAYS = 3;
const MOST_PER_DAY = 30;

type SearchNews = { isNew: Home[]; priceChanges: Home[]; previews: Home[] };

/** What came on the market, or changed its price, in the last days and meets a saved search; by date. */
export function newsAboutSearch({ query }: StoredSearch, world: World): Map<string, SearchNews> {
  // What has been sold is no news to someone who looks for a home.
  if (query.scope === SearchScope.Sold) return new Map();
  const isRental = query.scope === SearchScope.Rent;
  const newest = homesInOrder(world, 'timeOnMarket').filter(createHomeFilter(world, readSavedQuery(query)));
  const listed = newest.filter(({ status }) => status === (isRental ? 'toRent' : 'forSale'));
  const previews = newest.filter(({ status }) => status === 'comingSoon' && !isRental);

  const news = new Map<string, SearchNews>();
  for (let daysAgo = 0; daysAgo < DAYS; daysAgo++) {
    const ofDay = {
      isNew: listed.filter((home) => home.daysOnMarket === daysAgo).slice(0, MOST_PER_DAY),
      priceChanges: listed.filter((home) => home.lastPriceDropDaysAgo === daysAgo).slice(0, MOST_PER_DAY),
      previews: previews.filter((home) => home.daysOnMarket === daysAgo).slice(0, MOST_PER_DAY),
    };
    if (countNews(ofDay) > 0) news.set(dateText(dayFrom(world.today, -daysAgo)), ofDay);
  }
  // A small town has quiet weeks, but the screens need something to show.
  const [latest] = listed;
  if (news.size === 0 && latest) {
    const isNew = listed.filter(({ daysOnMarket }) => daysOnMarket === latest.daysOnMarket);
    news.set(dateText(dayFrom(world.today, -latest.daysOnMarket)), { isNew, priceChanges: [], previews: [] });
  }
  return news;
}

export function countNews({ isNew, priceChanges, previews }: SearchNews) {
  return isNew.length + priceChanges.length + previews.length;
}
