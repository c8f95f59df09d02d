import { addMinutes } from 'date-fns/addMinutes';
import { parseISO } from 'date-fns/parseISO';
import type {
  FavoriteAddressNotification,
  NotificationFavoriteProperty,
  SavedSearchNews,
  SavedSearchNotification,
} from '@/api-client/records/notification';
import { formatAddress } from '@/domain/shared-formatters/format-address';
import { formatDate, formatUTCDate } from '@/domain/shared-formatters/format-date';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';

const COUNTS: Record<SavedSearchNews, { one: string; several: string }> = {
  newCases: { one: 'ny bolig', several: 'nye boliger' },
  priceChanges: { one: 'prisændring', several: 'prisændringer' },
  casePreviews: { one: 'ny bolig kommer snart', several: 'nye boliger kommer snart' },
};

/** "2 nye boliger, 1 prisændring og 3 nye boliger kommer snart" */
export function formatSavedSearchNotificationLabel(notification: SavedSearchNotification): string {
  const parts = Object.entries(COUNTS).flatMap(([news, { one, several }]) => {
    const amount = notification[news as SavedSearchNews];
    return amount ? [`${amount} ${amount === 1 ? one : several}`] : [];
  });
  const last = parts.pop() ?? '';
  return parts.length > 0 ? `${parts.join(', ')} og ${last}` : last;
}

/** What happened to a saved home, an event each. */
export function formatFavoriteNotificationLabel({ events }: FavoriteAddressNotification): string[] {
  return events.map(describeEvent).filter(Boolean);
}

export function formatTitleFavoriteNotification({ address }: FavoriteAddressNotification): string {
  const { road, zip, city, houseNumber, floor, door } = address;
  return formatAddress({
    roadName: road?.name,
    houseNumber,
    floor,
    door,
    zipCode: zip?.zipCode,
    cityName: city?.name,
  });
}

function describeEvent(event: NotificationFavoriteProperty): string {
  switch (event.type) {
    case 'on_market':
      return `Boligen er til salg${priceAfter(' til', event.priceCash)}`;
    case 'price_change':
      return describePriceChange(event);
    case 'registered':
      return `Boligen er solgt${priceAfter(' til', event.registeredPrice)}`;
    case 'off_market':
      return 'Boligannonce er ikke længere synlig';
    case 'open_house':
      return describeOpenHouse(event.nextOpenHouse);
    default:
      // The backend may know of more than we do.
      event satisfies never;
      return '';
  }
}

type PriceChange = Extract<NotificationFavoriteProperty, { type: 'price_change' }>;

function describePriceChange({ priceCash, originalPrice }: Partial<PriceChange>) {
  const isBothKnown = priceCash !== undefined && originalPrice !== undefined;
  const change = isBothKnown ? priceCash - originalPrice : undefined;
  return `Boligens pris er ændret${priceAfter(' med', change)}${priceAfter(' og prisen er nu', priceCash)}`;
}

/** Nothing where nobody knows it: the news is worth telling all the same. */
function priceAfter(words: string, price: number | undefined) {
  return price === undefined ? '' : `${words} ${formatKroner(price)}`;
}

type OpenHouse = Extract<NotificationFavoriteProperty, { type: 'open_house' }>['nextOpenHouse'];

function describeOpenHouse({ date, signUp, duration }: Partial<OpenHouse> = {}) {
  const name = signUp ? 'Åbent hus med tilmelding' : 'Åbent hus';
  // People go there by the clock that hangs there, wherever they read this.
  const clock = date && formatUTCDate(date, "yyyy-MM-dd'T'HH:mm");
  if (!clock) return name;
  const start = `${name} d. ${formatDate(clock, 'dd/MM')} kl. ${formatDate(clock, 'HH:mm')}`;
  return duration ? `${start} - ${formatDate(addMinutes(parseISO(clock), duration), 'HH:mm')}` : start;
}
