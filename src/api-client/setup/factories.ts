/*
 * Gives the rest of the app ready-made API objects, each built on a configuration of its own.
 * Nothing is cached: every call makes a new object and reads the settings again. Importing the
 * module also installs the interceptors on the shared HTTP client, so they are in place before a
 * caller can send through any of these objects.
 */
import {
  AddressesApi,
  BannerApi,
  CasesApi,
  MiscellaneousApi,
  MunicipalitiesApi,
  NotificationsApi,
  ParishDivisionApi,
  PointsOfInterestApi,
  PollsApi,
  PreviewsApi,
  PromotionsApi,
  ProvincesApi,
  RealtorsApi,
  RentalsApi,
  SatisfactionSurveyApi,
  SavedSearchesApi,
  SitemapsApi,
  UsersApi,
  ZipCodesApi,
} from '@/api-client/tags';
import { createConfiguration } from './create-configuration';
import { setupInterceptors } from './setup-interceptors';

/**
 * Settings are read when the function is called, not on import, so a changed base path or key
 * counts for objects made afterwards, while earlier ones keep what they were given.
 */
export const createAddressesApi = () => new AddressesApi(createConfiguration());
export const createBannerApi = () => new BannerApi(createConfiguration());
export const createCasesApi = () => new CasesApi(createConfiguration());
export const createMiscellaneousApi = () => new MiscellaneousApi(createConfiguration());
export const createMunicipalitiesApi = () => new MunicipalitiesApi(createConfiguration());
export const createParishDivisionApi = () => new ParishDivisionApi(createConfiguration());
export const createPointsOfInterestApi = () => new PointsOfInterestApi(createConfiguration());
export const createPollsApi = () => new PollsApi(createConfiguration());
export const createPreviewsApi = () => new PreviewsApi(createConfiguration());
export const createPromotionsApi = () => new PromotionsApi(createConfiguration());
export const createProvincesApi = () => new ProvincesApi(createConfiguration());
export const createRealtorsApi = () => new RealtorsApi(createConfiguration());
export const createRentalsApi = () => new RentalsApi(createConfiguration());
export const createSatisfactionSurveyApi = () => new SatisfactionSurveyApi(createConfiguration());
export const createSavedSearchesApi = () => new SavedSearchesApi(createConfiguration());
export const createSitempsApi = () => new SitemapsApi(createConfiguration());
export const createUserNotificationsApi = () => new NotificationsApi(createConfiguration());
export const createUsersApi = () => new UsersApi(createConfiguration());
export const createZipCodesApi = () => new ZipCodesApi(createConfiguration());

// A module's body runs once however often it is imported, which keeps the interceptors from being
// installed twice.
setupInterceptors();
