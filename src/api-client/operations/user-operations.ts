import type { NotificationSearchCases, UserNotification } from '@/api-client/records/notification';
import type { UserPointOfInterest } from '@/api-client/records/point-of-interest';
import type { UserFavoritesPage } from '@/api-client/records/search-page';
import type { FavoriteFolder, FavoriteIDs, UserProfile } from '@/api-client/records/user';
import type { UserSearch } from '@/domain/search/user-search';
import { answers, unread } from './operation';

const bearer = { auth: 'bearer' } as const;

/** What belongs to one user. The operations with a user hash serve links in e-mails, without sign-in. */
export const userOperations = {
  userProfile: answers<UserProfile>().get('/user/profile', bearer),
  updateUser: unread().put('/user/profile', { ...bearer, body: 'userUpdate' }),
  deleteUser: unread().delete('/user/profile', bearer),
  putUserToken: unread().put('/user/token', { ...bearer, body: 'userTokenBody' }),
  deleteUserToken: unread().delete('/user/token', { ...bearer, body: 'userTokenBody1' }),
  postSyncWithCognito: unread().post('/user/sync-with-cognito', bearer),

  getUserFavoriteIDs: answers<FavoriteIDs>().get('/user/favorites/ids', bearer),
  getUserFavorites: unread().get('/user/favorites', bearer),
  getUserFavoritesV2: answers<UserFavoritesPage>().get('/user/favorites/v2', {
    ...bearer,
    query: [
      'onMarket',
      'sold',
      'rent',
      'preview',
      'sortBy',
      'sortAscending',
      'favoriteFolderID',
      'page',
      'perPage',
    ],
  }),
  userAddressesFavorites: unread().get('/user/addresses/favorites', bearer),
  userFavoriteAddressPut: unread().put('/user/addresses/{addressID}/favorite', bearer),
  userFavoriteAddressDelete: unread().delete('/user/addresses/{addressID}/favorite', bearer),
  userFavoritePreviewPut: unread().put('/user/previews/{previewID}/favorite', bearer),
  userFavoritePreviewDelete: unread().delete('/user/previews/{previewID}/favorite', bearer),
  updateUserFavoriteAddressData: unread().put('/user/addresses/{addressID}/favorite/data', {
    ...bearer,
    body: 'favoriteAddress',
  }),
  updateUserFavoritePreviewData: unread().put('/user/previews/{previewID}/favorite/data', {
    ...bearer,
    body: 'favoritePreview',
  }),
  getSubscribeStatusUserFavorite: unread().get('/user/favorites/unsubscribe/{userHash}'),
  unsubscribeUserFavorite: unread().put('/user/favorites/unsubscribe/{userHash}'),

  getItemsFromAllUserFolders: answers<FavoriteFolder[]>().get('/user/favorite/folder/items', bearer),
  addItemsToUserFolder: unread().post('/user/favorite/folder/items', {
    ...bearer,
    body: 'favoriteItemFolder',
  }),
  removeItemFromUserFolder: unread().put('/user/favorite/folder/items', {
    ...bearer,
    body: 'favoriteItemFolder',
  }),
  userFavoriteFolderCreate: answers<FavoriteFolder>().post('/user/favorite/folders', {
    ...bearer,
    body: 'favoriteFolder',
  }),
  userFavoriteFolderUpdate: answers<FavoriteFolder>().put('/user/favorite/folders', {
    ...bearer,
    body: 'favoriteFolder',
  }),
  userFavoriteFolderDelete: unread().delete('/user/favorite/folders/{folderID}', bearer),

  getUserPointsOfInterest: answers<{ userPointsOfInterest: UserPointOfInterest[] }>().get(
    '/user/points_of_interest',
    bearer,
  ),
  postUserPointOfInterest: answers<{ userPointOfInterest: UserPointOfInterest }>().post(
    '/user/points_of_interest',
    { ...bearer, body: 'postUserPointOfInterest' },
  ),
  putUserPointOfInterest: answers<{ userPointOfInterest: UserPointOfInterest }>().put(
    '/user/points_of_interest/{userPointOfInterestID}',
    { ...bearer, body: 'postUserPointOfInterest' },
  ),
  deleteUserPointOfInterest: unread().delete('/user/points_of_interest/{userPointOfInterestID}', bearer),

  userSearches: answers<{ searches: UserSearch[] }>().get('/user/searches', {
    ...bearer,
    query: ['perPage', 'page'],
  }),
  userSearchesPost: answers<UserSearch>().post('/user/searches', { ...bearer, body: 'search' }),
  userSearchesPut: answers<UserSearch>().put('/user/searches/{searchID}', { ...bearer, body: 'search' }),
  userSearchesDelete: unread().delete('/user/searches/{searchID}', bearer),
  userSavedSearchIdRedirect: unread().get('/user/searches/{searchID}/redirect', {
    query: [
      'timeOnMarketMin',
      'timeOnMarketMax',
      'filterPriceDrop',
      'lastPriceDropAtMax',
      'sortBy',
      'urlPassThroughParams',
    ],
  }),
  getSubscribeStatusSavedSearch: unread().get('/user/searches/unsubscribe/{userHash}/{searchID}', {
    pathOrder: ['searchID', 'userHash'],
  }),
  unsubscribeSavedSearch: unread().put('/user/searches/unsubscribe/{userHash}/{searchID}', {
    pathOrder: ['searchID', 'userHash'],
  }),

  getUserNotifications: answers<{ notifications: UserNotification[] }>().get('/user/notifications', bearer),
  getUserNotificationsSavedSearchesCases: answers<NotificationSearchCases>().get(
    '/user/notifications/saved-search/{searchID}/{date}',
    bearer,
  ),
  notificationSavedSearchViewedPost: unread().post(
    '/user/notifications/saved-search/{searchID}/{date}/viewed',
    bearer,
  ),
  notificationViewedPost: unread().post('/user/notifications/{notificationID}/viewed', bearer),
};
