/*
 * Merges the news of saved homes and saved searches into one list of days. Homes and searches are
 * passed over when the user gave no consent for their kind or saved them too recently. Each
 * remaining one is turned into notifications by date, which go into a shared map of days that is
 * sorted at the end. Ids in `viewedNews` lower the counts of new notifications, but the
 * notifications themselves stay in the list.
 */
import type {
  FavoriteAddressNotification,
  SavedSearchNotification,
  UserNotification,
} from '@/api-client/records/notification';
import { addressSummary } from '../records/address-record';
import { dateText } from '../records/days';
import type { World } from '../world/world';
import { leftTheMarket, newsAboutHome } from './home-news';
import type { SavedHome, SavedThings, StoredSearch } from './saved-things';
import { countNews, newsAboutSearch } from './search-news';

/** The user's news by day, the latest day first. Nobody gets news without consent. */
export function listNotifications(
  saved: SavedThings,
  world: World,
  savedBefore: Date,
  offMarket: ReadonlySet<string>,
): UserNotification[] {
  const days = new Map<string, Required<UserNotification>>();
  // Makes the day on first use, so a date without news never appears in the answer.
  const dayOf = (date: string) => {
    const day = days.get(date) ?? { date, favoriteAddresses: [], savedSearches: [] };
    days.set(date, day);
    return day;
  };
  // With a delay of 5000 ms, a home saved at 12:00:03 is first told about at 12:00:08.
  const isDue = (savedAt: string) => new Date(savedAt) <= savedBefore;

  // What is told about the latest ones is new, and stands first.
  const homes = saved.consent.favorites
    ? saved.homes.filter(({ savedAt }) => isDue(savedAt)).toReversed()
    : [];
  for (const home of homes) {
    for (const [date, notification] of aboutHome(home, saved, world, !offMarket.has(home.id))) {
      dayOf(date).favoriteAddresses.push(notification);
    }
  }
  const searches = saved.consent.searches
    ? saved.searches.filter(({ createdAt }) => isDue(createdAt)).toReversed()
    : [];
  for (const search of searches) {
    for (const notification of aboutSearch(search, saved, world)) {
      dayOf(notification.createdAt).savedSearches.push(notification);
    }
  }
  // Compared as text, so the order holds only while `dateText` writes year, month and day in that
  // order.
  return [...days.values()].sort((one, other) => other.date.localeCompare(one.date));
}

/** By date, as one day's events of a home stand together. */
function aboutHome(
  { id, savedAt }: SavedHome,
  { viewedNews }: SavedThings,
  world: World,
  isOnMarket: boolean,
) {
  const notifications = new Map<string, FavoriteAddressNotification>();
  const home = world.homeByAddressID(id);
  if (!home) return notifications;
  // The off-market event replaces all other news of the home. Its id has no date in it, so once
  // viewed it stays viewed, though it is dated anew each day.
  const news = isOnMarket ? newsAboutHome(home, dateText(new Date(savedAt)), world) : [leftTheMarket(home)];
  for (const { date, event } of news) {
    const notification = notifications.get(date) ?? {
      ...(home.caseID && isOnMarket && { caseID: home.caseID }),
      address: addressSummary(home, world),
      events: [],
      newNotificationsAmount: 0,
    };
    notification.events.push(event);
    // Two events on one date, one of them viewed, give two `events` and an amount of 1.
    if (!viewedNews.includes(event.notificationID)) notification.newNotificationsAmount++;
    notifications.set(date, notification);
  }
  return notifications;
}

function aboutSearch(search: StoredSearch, { viewedNews }: SavedThings, world: World) {
  const { searchID, metadata } = search;
  return Array.from(newsAboutSearch(search, world), ([date, news]) => {
    // Viewing counts for the whole day: two new homes and one lower price give 3 before it and 0
    // after it, while `newCases` and `priceChanges` stay at 2 and 1.
    const isViewed = viewedNews.includes(searchNewsID(searchID, date));
    return {
      savedSearchID: searchID,
      savedSearchName: metadata.name,
      newNotificationsAmount: isViewed ? 0 : countNews(news),
      newCases: news.isNew.length,
      priceChanges: news.priceChanges.length,
      casePreviews: news.previews.length,
      createdAt: date,
    } satisfies SavedSearchNotification;
  });
}

/** A saved search is viewed day by day. */
export function searchNewsID(searchID: string, date: string) {
  // Also used when a day is marked as viewed. Ids already in `viewedNews` stop matching if this
  // form changes.
  return `${searchID}_${date}`;
}
