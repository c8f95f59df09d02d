import type { MenuEntry } from './main-menu';
import { TrackingEvent } from './tracking-events';

export const userPageUrl = '/min-profil';
export const userFavoritesPageUrl = '/min-profil/favoritboliger';
export const userFavoritesComparisonPageUrl = '/min-profil/favoritboliger/sammenlign-boliger';
export const userFavoritesFoldersPageUrl = '/min-profil/favoritboliger/mapper';
export const userEmailsAndNotificationsPageUrl = '/min-profil/emails-og-notifikationer';
export const userSearchesPageUrl = '/min-profil/soegninger';
export const userAccountPageUrl = '/min-profil/mine-oplysninger';
export const userMyPlacesPageUrl = '/min-profil/tilfoej-sted';

export const userPages: readonly MenuEntry[] = [
  { name: 'Min profil', url: userPageUrl, position: 'top nav' },
  { name: 'Favoritboliger', url: userFavoritesPageUrl, position: 'my nav' },
  { name: 'Søgninger', url: userSearchesPageUrl, position: 'my nav' },
  { name: 'Mine oplysninger', url: userAccountPageUrl, position: 'my nav' },
  { name: 'E-mails og notifikationer', url: userEmailsAndNotificationsPageUrl, position: 'my nav' },
  { name: 'Tilføj sted', url: userMyPlacesPageUrl, position: 'my nav' },
];

export const userNavigation: { title: string; items: readonly MenuEntry[] } = {
  title: 'Min profil',
  items: [],
};

export const userPageUrlTrackingEventMap: Readonly<Record<string, TrackingEvent>> = {
  [userPageUrl]: TrackingEvent.ViewProfileIndex,
  [userFavoritesPageUrl]: TrackingEvent.ViewSavedItemList,
  [userSearchesPageUrl]: TrackingEvent.ViewSavedSearchList,
  [userAccountPageUrl]: TrackingEvent.ViewAccount,
  [userEmailsAndNotificationsPageUrl]: TrackingEvent.ViewEmailsAndNotifications,
  [userMyPlacesPageUrl]: TrackingEvent.ViewMyPlaces,
};
