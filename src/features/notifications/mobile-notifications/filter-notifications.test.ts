import type { UserNotification } from '@/api-client/records/notification';
import { countUnread, filterNotifications } from './filter-notifications';

const home = { newNotificationsAmount: 3 };
const search = { newNotificationsAmount: 2 };
const days = [
  { date: 'homes', favoriteAddresses: [home] },
  { date: 'both', favoriteAddresses: [home], savedSearches: [search] },
  { date: 'searches', favoriteAddresses: [], savedSearches: [search] },
  { date: 'nothing' },
] as unknown as UserNotification[];

it('leaves out what is not of the chosen kind, and the days that are empty then', () => {
  expect(filterNotifications(days, 'all')).toBe(days);
  expect(filterNotifications(days, 'favorites')).toEqual([
    { date: 'homes', favoriteAddresses: [home], savedSearches: [] },
    { date: 'both', favoriteAddresses: [home], savedSearches: [] },
  ]);
  expect(filterNotifications(days, 'savedSearches')).toEqual([
    { date: 'both', favoriteAddresses: [], savedSearches: [search] },
    { date: 'searches', favoriteAddresses: [], savedSearches: [search] },
  ]);
  expect(countUnread(days)).toBe(10);
});
