import type {
  FavoriteAddressNotification,
  NotificationFavoriteProperty,
  SavedSearchNotification,
} from '@/api-client/records/notification';
import {
  formatFavoriteNotificationLabel,
  formatSavedSearchNotificationLabel,
  formatTitleFavoriteNotification,
} from './notification-texts';

it.each([
  [
    { newCases: 2, priceChanges: 1, casePreviews: 3 },
    '2 nye boliger, 1 prisændring og 3 nye boliger kommer snart',
  ],
  [{ newCases: 1, casePreviews: 1 }, '1 ny bolig og 1 ny bolig kommer snart'],
  [{ newCases: 1500, priceChanges: 0 }, '1500 nye boliger'],
  [{}, ''],
])('sums up the news of a saved search: %j', (counts, text) => {
  expect(formatSavedSearchNotificationLabel(counts as SavedSearchNotification)).toBe(text);
});

it.each([
  [{ type: 'on_market', priceCash: 2_500_000 }, 'Boligen er til salg til 2.500.000 kr.'],
  [
    { type: 'price_change', priceCash: 2_450_000, originalPrice: 2_500_000 },
    'Boligens pris er ændret med -50.000 kr. og prisen er nu 2.450.000 kr.',
  ],
  [{ type: 'registered', registeredPrice: 2_400_000 }, 'Boligen er solgt til 2.400.000 kr.'],
  [{ type: 'on_market' }, 'Boligen er til salg'],
  [{ type: 'price_change', priceCash: 2_450_000 }, 'Boligens pris er ændret og prisen er nu 2.450.000 kr.'],
  [{ type: 'registered' }, 'Boligen er solgt'],
  [{ type: 'off_market' }, 'Boligannonce er ikke længere synlig'],
  [
    { type: 'open_house', nextOpenHouse: { date: '2030-09-05T14:00:00', signUp: true, duration: 90 } },
    'Åbent hus med tilmelding d. 05/09 kl. 14:00 - 15:30',
  ],
  [
    { type: 'open_house', nextOpenHouse: { date: '2030-01-05T18:30:00Z', duration: 45 } },
    'Åbent hus d. 05/01 kl. 19:30 - 20:15',
  ],
  [{ type: 'open_house', nextOpenHouse: { duration: 90 } }, 'Åbent hus'],
  [{ type: 'open_house', nextOpenHouse: { date: 'snart', duration: 90 } }, 'Åbent hus'],
  [{ type: 'open_house' }, 'Åbent hus'],
])('tells what happened to a saved home: %j', (event, text) => {
  const events = [{ type: 'of the future' }, event] as NotificationFavoriteProperty[];
  expect(formatFavoriteNotificationLabel({ events } as FavoriteAddressNotification)).toEqual([text]);
});

it('names a saved home by its address', () => {
  const address = {
    road: { name: 'Skolevej' },
    houseNumber: '12',
    floor: '2',
    door: 'tv',
    zip: { zipCode: 8000 },
    city: { name: 'Aarhus C' },
  };
  expect(formatTitleFavoriteNotification({ address } as FavoriteAddressNotification)).toBe(
    'Skolevej 12, 2. tv., 8000 Aarhus C',
  );
});
