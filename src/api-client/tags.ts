/*
 * Sorts the backend's operations into tags and exports each tag in four forms: a param creator
 * that only builds requests, two function forms that take values by position, and a class that
 * takes them by name. `createTag` makes all four from one list of operation names, so adding a
 * name to a list adds it to every form of that tag. The names of the exports matter too: the
 * request tests find each class by its ending `Api` and look for the param creator under the same
 * beginning.
 */
import { createTag } from './request/create-tag';

/** The operations of the backend by tag. One that belongs to several tags is the same row in each. */

const addresses = createTag(
  'addItemsToUserFolder',
  'addressGstkvhx',
  'addressLightCaseID',
  'addressesAddressID',
  'addressesAddressIDDescription',
  'addressesAddressIDLight',
  'getAddressByLegacyID',
  'getAddressTimeline',
  'getEnergyLabelRecommendation',
  'getItemsFromAllUserFolders',
  'getMunicipalityPlans',
  'getObliqueByAddressID',
  'getUserFavoriteIDs',
  'getUserFavorites',
  'getUserFavoritesV2',
  'removeItemFromUserFolder',
  'searchAddresses',
  'searchAddressesByLocations',
  'searchListAddresses',
  'searchMapAddresses',
  'updateUserFavoriteAddressData',
  'updateUserFavoritePreviewData',
  'userAddressesFavorites',
  'userFavoriteAddressDelete',
  'userFavoriteAddressPut',
);
/**
 * Builds without sending: its functions resolve to a URL without a host, and to the options with
 * headers and body.
 */
export const AddressesApiParamCreator = addresses.paramCreator;
/**
 * Its functions resolve to a second function, which sends once it is given a client and a base
 * path. A base path in the configuration goes before that one.
 */
export const AddressesApiFp = addresses.fp;
/**
 * Takes configuration, base path and client up front, and its functions send at once.
 */
export const AddressesApiFactory = addresses.factory;
/**
 * A class declaration rather than a constant, so that the name serves as a type as well as a
 * constructor. The body is empty because the methods come from the base class. The other tags
 * follow the same pattern.
 */
export class AddressesApi extends addresses.Api {}

/**
 * The banner feed is not here but under the feeds tag.
 */
const banner = createTag('getBanner', 'getBannerRandom', 'postBannerInteraction');
export const BannerApiParamCreator = banner.paramCreator;
export const BannerApiFp = banner.fp;
export const BannerApiFactory = banner.factory;
export class BannerApi extends banner.Api {}

/**
 * `searchMapRentals` stands here and not in the rentals tag, so a map of rentals is searched
 * through this class. `getOblique` is another operation than `getObliqueByAddressID`, which is
 * found under addresses.
 */
const cases = createTag(
  'casesCaseID',
  'casesCaseIDStats',
  'casesCaseIDTimeline',
  'casesCaseIDTraffic',
  'casesOpenCount',
  'getOblique',
  'partnerJyskeBankCasesCaseID',
  'partnerJyskeBankSearchCasesByLocations',
  'postCasesStats',
  'searchCases',
  'searchCasesByLocations',
  'searchListCases',
  'searchMapCases',
  'searchMapRentals',
);
export const CasesApiParamCreator = cases.paramCreator;
export const CasesApiFp = cases.fp;
export const CasesApiFactory = cases.factory;
export class CasesApi extends cases.Api {}

/**
 * Its one operation is in the addresses tag too, so either class can be used for it. The small `l`
 * in the exported names is part of what importers write.
 */
const energylabel = createTag('getEnergyLabelRecommendation');
export const EnergylabelApiParamCreator = energylabel.paramCreator;
export const EnergylabelApiFp = energylabel.fp;
export const EnergylabelApiFactory = energylabel.factory;
export class EnergylabelApi extends energylabel.Api {}

/**
 * Easily mixed up with the favorites tag below, which differs by one letter and doesn't hold this
 * operation. The users tag does, and the setup test shows that it is sent without a token even
 * when somebody is signed in.
 */
const favorite = createTag('unsubscribeUserFavorite');
export const FavoriteApiParamCreator = favorite.paramCreator;
export const FavoriteApiFp = favorite.fp;
export const FavoriteApiFactory = favorite.factory;
export class FavoriteApi extends favorite.Api {}

/**
 * All of these are in the users tag as well. Adding an address is here, but
 * `userFavoriteAddressDelete` is only in the addresses and users tags, so code that does both
 * needs one of those classes.
 */
const favorites = createTag(
  'addItemsToUserFolder',
  'getItemsFromAllUserFolders',
  'getSubscribeStatusUserFavorite',
  'getUserFavoriteIDs',
  'getUserFavoritesV2',
  'removeItemFromUserFolder',
  'userFavoriteAddressPut',
  'userFavoriteFolderCreate',
  'userFavoriteFolderDelete',
  'userFavoriteFolderUpdate',
);
export const FavoritesApiParamCreator = favorites.paramCreator;
export const FavoritesApiFp = favorites.fp;
export const FavoritesApiFactory = favorites.factory;
export class FavoritesApi extends favorites.Api {}

/**
 * None of these is in another tag, so a name dropped here is gone from every class, and from the
 * sweep in the request tests.
 */
const feeds = createTag('getBannerFeed', 'getFacebookFeed', 'getFacebookPreviewFeed', 'getGoogleFeedCSV');
export const FeedsApiParamCreator = feeds.paramCreator;
export const FeedsApiFp = feeds.fp;
export const FeedsApiFactory = feeds.factory;
export class FeedsApi extends feeds.Api {}

/**
 * These three stand in four tags: addresses, favorites, users and here. A renamed operation has to
 * be changed in each of the lists. Creating, changing and deleting a folder itself belongs to
 * favorites and users.
 */
const folder = createTag('addItemsToUserFolder', 'getItemsFromAllUserFolders', 'removeItemFromUserFolder');
export const FolderApiParamCreator = folder.paramCreator;
export const FolderApiFp = folder.fp;
export const FolderApiFactory = folder.factory;
export class FolderApi extends folder.Api {}

/**
 * Only the sitemap index is shared, with the sitemaps tag; the others can be reached through this
 * class alone.
 */
const foreclosures = createTag(
  'foreclosureCasesSitemapIndex',
  'getForeclosureCase',
  'getForeclosureCases',
  'jurisdictions',
  'postForeclosureCaseInteraction',
  'postForeclosureCaseSignup',
  'searchForeclosureCasesByLocations',
  'searchMapForeclosureCases',
);
export const ForeclosuresApiParamCreator = foreclosures.paramCreator;
export const ForeclosuresApiFp = foreclosures.fp;
export const ForeclosuresApiFactory = foreclosures.factory;
export class ForeclosuresApi extends foreclosures.Api {}

/**
 * The same operation is in the municipalities tag, next to the others that concern a municipality.
 */
const institutions = createTag('getMunicipalityInstitutions');
export const InstitutionsApiParamCreator = institutions.paramCreator;
export const InstitutionsApiFp = institutions.fp;
export const InstitutionsApiFactory = institutions.factory;
export class InstitutionsApi extends institutions.Api {}

const marketIndex = createTag('marketIndexFile');
export const MarketIndexApiParamCreator = marketIndex.paramCreator;
export const MarketIndexApiFp = marketIndex.fp;
export const MarketIndexApiFactory = marketIndex.factory;
export class MarketIndexApi extends marketIndex.Api {}

/**
 * Operations that no other tag lists. `postInteraction` is the general one here: banners,
 * promotions, previews and foreclosure cases have interaction operations of their own in their
 * tags.
 */
const miscellaneous = createTag(
  'aggregateBbox',
  'calculateMortgageBanks',
  'calculateMortgageCasePreviewBanks',
  'doc',
  'getAllCustomAreas',
  'getBank',
  'getCustomAreaPageInfo',
  'health',
  'locationsSlug',
  'mailerWebhookEvent',
  'ping',
  'pingWithMessage',
  'postInteraction',
);
export const MiscellaneousApiParamCreator = miscellaneous.paramCreator;
export const MiscellaneousApiFp = miscellaneous.fp;
export const MiscellaneousApiFactory = miscellaneous.factory;
export class MiscellaneousApi extends miscellaneous.Api {}

/**
 * Overlaps with several tags: plans with addresses, institutions with their own tag, two heat maps
 * with parish divisions and one with zip codes.
 */
const municipalities = createTag(
  'getMunicipalitiesHeatMap',
  'getMunicipalityAdditionalCityNames',
  'getMunicipalityInstitutions',
  'getMunicipalityPageInfo',
  'getMunicipalityPlans',
  'getParishDivisionsHeatMapByMunicipality',
  'getParishDivisionsHeatMapByZipCode',
  'getZipCodesHeatMapByMunicipality',
  'municipalities',
);
export const MunicipalitiesApiParamCreator = municipalities.paramCreator;
export const MunicipalitiesApiFp = municipalities.fp;
export const MunicipalitiesApiFactory = municipalities.factory;
export class MunicipalitiesApi extends municipalities.Api {}

/**
 * Not repeated in the users tag, although the names speak of users. The setup hands this class out
 * through `createUserNotificationsApi`.
 */
const notifications = createTag(
  'getUserNotifications',
  'getUserNotificationsSavedSearchesCases',
  'notificationSavedSearchViewedPost',
  'notificationViewedPost',
);
export const NotificationsApiParamCreator = notifications.paramCreator;
export const NotificationsApiFp = notifications.fp;
export const NotificationsApiFactory = notifications.factory;
export class NotificationsApi extends notifications.Api {}

/**
 * Only the first belongs to this tag alone, and it differs from the other two by a singular
 * `Division`. Those two are in the municipalities tag, and the one by zip code is not in the zip
 * codes tag.
 */
const parishDivision = createTag(
  'getParishDivisionHeatMap',
  'getParishDivisionsHeatMapByMunicipality',
  'getParishDivisionsHeatMapByZipCode',
);
export const ParishDivisionApiParamCreator = parishDivision.paramCreator;
export const ParishDivisionApiFp = parishDivision.fp;
export const ParishDivisionApiFactory = parishDivision.factory;
export class ParishDivisionApi extends parishDivision.Api {}

/**
 * The users tag has all four too, so `UsersApi` can stand in for this class.
 */
const pointsOfInterest = createTag(
  'deleteUserPointOfInterest',
  'getUserPointsOfInterest',
  'postUserPointOfInterest',
  'putUserPointOfInterest',
);
export const PointsOfInterestApiParamCreator = pointsOfInterest.paramCreator;
export const PointsOfInterestApiFp = pointsOfInterest.fp;
export const PointsOfInterestApiFactory = pointsOfInterest.factory;
export class PointsOfInterestApi extends pointsOfInterest.Api {}

/**
 * `getPoll` and `getPolls` are two operations that differ by one letter.
 */
const polls = createTag('getPoll', 'getPollAnswers', 'getPolls', 'pollVote');
export const PollsApiParamCreator = polls.paramCreator;
export const PollsApiFp = polls.fp;
export const PollsApiFactory = polls.factory;
export class PollsApi extends polls.Api {}

/**
 * Shares the three favorite look-ups with addresses and users, and the put and delete of a
 * favorite preview with users. `updateUserFavoritePreviewData`, however, is found under addresses
 * and users, not here.
 */
const previews = createTag(
  'getUserFavoriteIDs',
  'getUserFavorites',
  'getUserFavoritesV2',
  'previewsPreviewID',
  'previewsPreviewIDInteractionPost',
  'previewsPreviewIDTraffic',
  'searchCasePreviewsByLocations',
  'searchListPreviews',
  'searchPreviews',
  'userFavoritePreviewDelete',
  'userFavoritePreviewPut',
);
export const PreviewsApiParamCreator = previews.paramCreator;
export const PreviewsApiFp = previews.fp;
export const PreviewsApiFactory = previews.factory;
export class PreviewsApi extends previews.Api {}

/**
 * As with polls, singular and plural are separate operations. The request tests call the plural
 * one with a limit of 0, which is sent and not taken for a missing value.
 */
const promotions = createTag('getPromotion', 'getPromotions', 'postPromotionInteraction');
export const PromotionsApiParamCreator = promotions.paramCreator;
export const PromotionsApiFp = promotions.fp;
export const PromotionsApiFactory = promotions.factory;
export class PromotionsApi extends promotions.Api {}

const provinces = createTag('getProvincePageInfo', 'provinces');
export const ProvincesApiParamCreator = provinces.paramCreator;
export const ProvincesApiFp = provinces.fp;
export const ProvincesApiFactory = provinces.factory;
export class ProvincesApi extends provinces.Api {}

/**
 * Listed in this tag alone.
 */
const realtors = createTag(
  'getRealtorsByBranch',
  'realtorsCaseCount',
  'realtorsCount',
  'realtorsRealtorID',
  'searchRealtors',
  'searchRealtorsByLocations',
);
export const RealtorsApiParamCreator = realtors.paramCreator;
export const RealtorsApiFp = realtors.fp;
export const RealtorsApiFactory = realtors.factory;
export class RealtorsApi extends realtors.Api {}

/**
 * The search on the map is under cases, and the rental tiles are under tiles.
 */
const rentals = createTag('searchListRentals', 'searchRentals', 'searchRentalsByLocations');
export const RentalsApiParamCreator = rentals.paramCreator;
export const RentalsApiFp = rentals.fp;
export const RentalsApiFactory = rentals.factory;
export class RentalsApi extends rentals.Api {}

/**
 * Also in the zip codes tag, from which the request tests call it.
 */
const roads = createTag('roadsOfZipCode');
export const RoadsApiParamCreator = roads.paramCreator;
export const RoadsApiFp = roads.fp;
export const RoadsApiFactory = roads.factory;
export class RoadsApi extends roads.Api {}

/**
 * Buyer and seller submit through separate operations, while declining is one for both lists of
 * answers.
 */
const satisfactionSurvey = createTag(
  'getSatisfactionSurveyByHash',
  'postSatisfactionSurveyBuyerSubmit',
  'postSatisfactionSurveySellerSubmit',
  'putSatisfactionSurveyDecline',
);
export const SatisfactionSurveyApiParamCreator = satisfactionSurvey.paramCreator;
export const SatisfactionSurveyApiFp = satisfactionSurvey.fp;
export const SatisfactionSurveyApiFactory = satisfactionSurvey.factory;
export class SatisfactionSurveyApi extends satisfactionSurvey.Api {}

/**
 * The users tag repeats all seven, so a name added or renamed here most likely concerns that list
 * as well.
 */
const savedSearches = createTag(
  'getSubscribeStatusSavedSearch',
  'unsubscribeSavedSearch',
  'userSavedSearchIdRedirect',
  'userSearches',
  'userSearchesDelete',
  'userSearchesPost',
  'userSearchesPut',
);
export const SavedSearchesApiParamCreator = savedSearches.paramCreator;
export const SavedSearchesApiFp = savedSearches.fp;
export const SavedSearchesApiFactory = savedSearches.factory;
export class SavedSearchesApi extends savedSearches.Api {}

/**
 * The foreclosure index is shared with the foreclosures tag; the other two are only here.
 */
const sitemaps = createTag('foreclosureCasesSitemapIndex', 'sitemapFile', 'sitemapIndex');
export const SitemapsApiParamCreator = sitemaps.paramCreator;
export const SitemapsApiFp = sitemaps.fp;
export const SitemapsApiFactory = sitemaps.factory;
export class SitemapsApi extends sitemaps.Api {}

/**
 * Tiles of every sort are kept here and not with their subject: `CasesApi` has no `caseTile`, and
 * `RentalsApi` no `rentalCaseTile`.
 */
const tiles = createTag('addressesTile', 'caseTile', 'rentalCaseTile');
export const TilesApiParamCreator = tiles.paramCreator;
export const TilesApiFp = tiles.fp;
export const TilesApiFactory = tiles.factory;
export class TilesApi extends tiles.Api {}

/**
 * The widest tag, as it takes in everything from points of interest, saved searches, favorites and
 * folder. Only six are its own: `deleteUser`, `deleteUserToken`, `postSyncWithCognito`,
 * `putUserToken`, `updateUser` and `userProfile`. Taking any of these out leaves no class that
 * offers it.
 */
const users = createTag(
  'addItemsToUserFolder',
  'deleteUser',
  'deleteUserPointOfInterest',
  'deleteUserToken',
  'getItemsFromAllUserFolders',
  'getSubscribeStatusSavedSearch',
  'getSubscribeStatusUserFavorite',
  'getUserFavoriteIDs',
  'getUserFavorites',
  'getUserFavoritesV2',
  'getUserPointsOfInterest',
  'postSyncWithCognito',
  'postUserPointOfInterest',
  'putUserPointOfInterest',
  'putUserToken',
  'removeItemFromUserFolder',
  'unsubscribeSavedSearch',
  'unsubscribeUserFavorite',
  'updateUser',
  'updateUserFavoriteAddressData',
  'updateUserFavoritePreviewData',
  'userAddressesFavorites',
  'userFavoriteAddressDelete',
  'userFavoriteAddressPut',
  'userFavoriteFolderCreate',
  'userFavoriteFolderDelete',
  'userFavoriteFolderUpdate',
  'userFavoritePreviewDelete',
  'userFavoritePreviewPut',
  'userProfile',
  'userSavedSearchIdRedirect',
  'userSearches',
  'userSearchesDelete',
  'userSearchesPost',
  'userSearchesPut',
);
export const UsersApiParamCreator = users.paramCreator;
export const UsersApiFp = users.fp;
export const UsersApiFactory = users.factory;
export class UsersApi extends users.Api {}

/**
 * `getZipCodesHeatMap` and the one by municipality are separate operations; the latter is also in
 * the municipalities tag, and `roadsOfZipCode` in the roads tag.
 */
const zipCodes = createTag(
  'getZipCodePageInfo',
  'getZipCodesHeatMap',
  'getZipCodesHeatMapByMunicipality',
  'roadsOfZipCode',
  'zipCodes',
);
export const ZipCodesApiParamCreator = zipCodes.paramCreator;
export const ZipCodesApiFp = zipCodes.fp;
export const ZipCodesApiFactory = zipCodes.factory;
export class ZipCodesApi extends zipCodes.Api {}
