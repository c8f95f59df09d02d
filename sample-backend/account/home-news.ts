import { AddressTimelineEventTypeEnum } from '@/api-client/enums';
import type { NotificationFavoriteProperty } from '@/api-client/records/notification';
import { caseSummary } from '../records/case-record';
import { dateText, dayFrom } from '../records/days';
import { timelineOf } from '../records/home-history';
import type { Home, World } from '../world/world';

const NEWS_DAYS = 14;

type HomeNews = { date: string; event: NotificationFavoriteProperty };

/**
 * What happened to a saved home lately, on the day on which it did, and its next open house. That it was for sale or sold when
 * it was saved is no news. Lower prices of the days before are told all the same, or nobody would see the screen.
 */
export function newsAboutHome(home: Home, savedOn: string, world: World): HomeNews[] {
  const news: HomeNews[] = [];
  const add = (date: string, event: EventWithoutID) =>
    news.push({ date, event: { ...event, notificationID: `${home.addressID}_${event.type}_${date}` } });

  const addIfNew = (daysAgo: number, event: EventWithoutID) => {
    const date = dateText(dayFrom(world.today, -daysAgo));
    if (daysAgo < NEWS_DAYS && date > savedOn) add(date, event);
  };

  if (home.status === 'sold' && home.sale) {
    addIfNew(home.sale.daysAgo, { type: 'registered', registeredPrice: home.sale.price });
  }
  if (home.status !== 'forSale') return news;

  const change = priceChangeOf(home, world.today);
  if (change) add(change.date, { type: 'price_change', priceCash: home.price, originalPrice: change.from });
  const { nextOpenHouse } = caseSummary(home, world, '');
  if (nextOpenHouse) {
    const { date, duration = 30, signUp = false } = nextOpenHouse;
    add(dateText(world.today), { type: 'open_house', nextOpenHouse: { date, duration, signUp } });
  }
  addIfNew(home.daysOnMarket, { type: 'on_market', priceCash: home.price });
  return news;
}

export function leftTheMarket({ addressID }: Home): HomeNews {
  const date = dateText(new Date());
  return { date, event: { type: 'off_market', notificationID: `${addressID}_off_market` } };
}

type EventWithoutID = NotificationFavoriteProperty extends infer Event
  ? Event extends unknown
    ? Omit<Event, 'notificationID'>
    : never
  : never;

/** The same one that the home's page shows. */
function priceChangeOf(home: Home, today: Date) {
  const change = timelineOf(home, today).find(
    ({ type }) => type === AddressTimelineEventTypeEnum.PriceChange,
  );
  const isRecent = change && new Date(change.at) > dayFrom(today, -NEWS_DAYS);
  const difference = change?.aux?.difference ?? 0;
  return isRecent ? { date: dateText(new Date(change.at)), from: home.price - difference } : undefined;
}
