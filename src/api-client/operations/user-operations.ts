import type { NotificationSearchCases, UserNotification } from '@/api-client/records/notification';
import type { UserPointOfInterest } from '@/api-client/records/point-of-interest';
import type { UserFavoritesPage } from '@/api-client/records/search-page';
import type { FavoriteFolder, FavoriteIDs, UserProfile } from '@/api-client/records/user';
import type { UserSearch } from '@/domain/search/user-search';
import { answers } from './operation';

const bearer = { auth: 'bearer' } as const;

/** What belongs to one user. The operations with a user hash serve links in e-mails, without sign-in. */
export const userOperations = {
  userProfile: answers<UserProfile>().get('/user/profile', bearer),
  updateUser: answers<unknown>().put('/user/profile', { ...bearer, body: 'userUpdate' }),
  deleteUser: answers<unknown>().delete('/user/profile', bearer),
  putUserToken: answers<unknown>().put('/user/token', { ...bearer, body: 'userTokenBody' }),
  deleteUserToken: answers<unknown>().delete('/user/token', { ...bearer, body: 'userTokenBody1' }),
  postSyncWithCognito: answers<unknown>().post('/user/sync-with-cognito', bearer),

  getUserFavoriteIDs: answers<FavoriteIDs>().get('/user/favorites/ids', bearer),
  getUserFavorites: answers<unknown>().get('/user/favorites', bearer),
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
  userAddressesFavorites: answers<unknown>().get('/user/addresses/favorites', bearer),
  userFavoriteAddressPut: answers<unknown>().put('/user/addresses/{addressID}/favorite', bearer),
  userFavoriteAddressDelete: answers<unknown>().delete('/user/addresses/{addressID}/favorite', bearer),
  userFavoritePreviewPut: answers<unknown>().put('/user/previews/{previewID}/favorite', bearer),
  userFavoritePreviewDelete: answers<unknown>().delete('/user/previews/{previewID}/favorite', bearer),
  updateUserFavoriteAddressData: answers<unknown>().put('/user/addresses/{addressID}/favorite/data', {
    ...bearer,
    body: 'favoriteAddress',
  }),
  updateUserFavoritePreviewData: answers<unknown>().put('/user/previews/{previewID}/favorite/data', {
    ...bearer,
    body: 'favoritePreview',
  }),
  getSubscribeStatusUserFavorite: answers<unknown>().get('/user/favorites/unsubscribe/{userHash}'),
  unsubscribeUserFavorite: answers<unknown>().put('/user/favorites/unsubscribe/{userHash}'),

  getItemsFromAllUserFolders: answers<FavoriteFolder[]>().get('/user/favorite/folder/items', bearer),
  addItemsToUserFolder: answers<unknown>().post('/user/favorite/folder/items', {
    ...bearer,
    body: 'favoriteItemFolder',
  }),
  removeItemFromUserFolder: answers<unknown>().put('/user/favorite/folder/items', {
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
  userFavoriteFolderDelete: answers<unknown>().delete('/user/favorite/folders/{folderID}', bearer),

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
  deleteUserPointOfInterest: answers<unknown>().delete(
    '/user/points_of_interest/{userPointOfInterestID}',
    bearer,
  ),

  userSearches: answers<{ searches: UserSearch[] }>().get('/user/searches', {
    ...bearer,
    query: ['perPage', 'page'],
  }),
  userSearchesPost: answers<UserSearch>().post('/user/searches', { ...bearer, body: 'search' }),
  userSearchesPut: answers<UserSearch>().put('/user/searches/{searchID}', { ...bearer, body: 'search' }),
  userSearchesDelete: answers<unknown>().delete('/user/searches/{searchID}', bearer),
  userSavedSearchIdRedirect: answers<unknown>().get('/user/searches/{searchID}/redirect', {
    query: [
      'timeOnMarketMin',
      'timeOnMarketMax',
      'filterPriceDrop',
      'lastPriceDropAtMax',
      'sortBy',
      'urlPassThroughParams',
    ],
  }),
  getSubscribeStatusSavedSearch: answers<unknown>().get('/user/searches/unsubscribe/{userHash}/{searchID}', {
    pathOrder: ['searchID', 'userHash'],
  }),
  unsubscribeSavedSearch: answers<unknown>().put('/user/searches/unsubscribe/{userHash}/{searchID}', {
    pathOrder: ['searchID', 'userHash'],
  }),

  getUserNotifications: answers<{ notifications: UserNotification[] }>().get('/user/notifications', bearer),
  getUserNotificationsSavedSearchesCases: answers<NotificationSearchCases>().get(
    '/user/notifications/saved-search/{searchID}/{date}',
    bearer,
  ),
  notificationSavedSearchViewedPost: answers<unknown>().post(
    '/user/notifications/saved-search/{searchID}/{date}/viewed',
    bearer,
  ),
  notificationViewedPost: answers<unknown>().post('/user/notifications/{notificationID}/viewed', bearer),
};
