import { bundleOrigin } from './platform/bundle-origin/bundle-origin';

// `npm start` names another one when this is taken.
const SAMPLE_BACKEND_PORT = process.env.EXPO_PUBLIC_SAMPLE_BACKEND_PORT || '8787';
const SECOND_MS = 1000;

/**
 * Stands in for everything outside the app that has no address of its own below. A build for the real backend
 * does without it, unless it is named.
 */
const sampleBackend =
  withoutEndSlash(process.env.EXPO_PUBLIC_SAMPLE_BACKEND) ||
  (process.env.EXPO_PUBLIC_API_BASE_PATH ? '' : findSampleBackend());
const webOrigin = withoutEndSlash(process.env.EXPO_PUBLIC_WEB_ORIGIN) || sampleBackend;

/**
 * Every address, key and id that differs from one deployment to the next; .env.example tells what each is.
 * The bundler replaces `process.env.EXPO_PUBLIC_…` only where it stands written out in full.
 * An empty text means that the build does without.
 */
export const settings = {
  /** The portal's backend, without a "/" at the end. */
  apiBasePath: withoutEndSlash(process.env.EXPO_PUBLIC_API_BASE_PATH) || sampleBackend,
  apiKey: process.env.EXPO_PUBLIC_API_KEY || 'sample-key-00.01',
  requestTimeoutMs: Number(process.env.EXPO_PUBLIC_REQUEST_TIMEOUT_MS) || 30 * SECOND_MS,

  userPoolId: process.env.EXPO_PUBLIC_USER_POOL_ID || 'eu-north-1_Sample001',
  appClientId: process.env.EXPO_PUBLIC_APP_CLIENT_ID || '7hq2mdw8rtkz3xpa5vn9jyfe1c',
  /** Empty: the pool's region answers. */
  userPoolEndpoint:
    process.env.EXPO_PUBLIC_USER_POOL_ENDPOINT ||
    (process.env.EXPO_PUBLIC_USER_POOL_ID ? '' : standIn('/identity')),
  /** Host, without a scheme, of the pages for signing in with Facebook, Apple or Google. */
  signInHost: process.env.EXPO_PUBLIC_SIGN_IN_HOST || standIn('/identity').replace(/^https?:\/\//, ''),

  /** The portal's web site, without a "/" at the end. Relative addresses of pictures continue it. */
  webOrigin,
  /** What texts call the web site. */
  webDomain:
    withoutEndSlash(process.env.EXPO_PUBLIC_WEB_ORIGIN).replace(/^https?:\/\/(www\.)?/, '') ||
    'kalvora.example',
  /** Serves the tiles that hold the homes of a search. */
  tileOrigin: withoutEndSlash(process.env.EXPO_PUBLIC_TILE_ORIGIN) || sampleBackend,
  /** Serves the oblique photos of an address. */
  imageOrigin: withoutEndSlash(process.env.EXPO_PUBLIC_IMAGE_ORIGIN) || sampleBackend,
  /** What the browser draws the map with; phones have maps of their own. */
  mapTilesUrl: process.env.EXPO_PUBLIC_MAP_TILES_URL || standIn('/map/{z}/{x}/{y}.jpg'),
  /** The same from above, as photos. */
  aerialTilesUrl: process.env.EXPO_PUBLIC_AERIAL_TILES_URL || standIn('/map/aerial/{z}/{x}/{y}.jpg'),

  valuationOrigin: withoutEndSlash(process.env.EXPO_PUBLIC_VALUATION_ORIGIN) || sampleBackend,
  radonOrigin: withoutEndSlash(process.env.EXPO_PUBLIC_RADON_ORIGIN) || sampleBackend,
  /** Opens both the valuation and the radon look-up. */
  valuationToken: process.env.EXPO_PUBLIC_VALUATION_TOKEN || 'SampleValuation1',
  travelTimesUrl: process.env.EXPO_PUBLIC_TRAVEL_TIMES_URL || standIn('/travel-times'),
  travelTimesKey: process.env.EXPO_PUBLIC_TRAVEL_TIMES_KEY ?? '',

  /** What the browser takes push messages and remote configuration from; phones have a service for them. */
  pushEventsUrl: standIn('/push/events'),
  remoteConfigUrl: standIn('/remote-config'),

  /** Empty: no session is recorded. */
  sessionReplayProjectId: process.env.EXPO_PUBLIC_SESSION_REPLAY_PROJECT_ID ?? '',

  appStoreUrl: process.env.EXPO_PUBLIC_APP_STORE_URL || 'itms-apps://apps.apple.com/dk/app/id0000000000?l=da',
  playStoreUrl: process.env.EXPO_PUBLIC_PLAY_STORE_URL || 'market://details?id=dk.kalvora.app',
  contactEmail: process.env.EXPO_PUBLIC_CONTACT_EMAIL || 'kontakt@kalvora.example',
  exampleEmail: process.env.EXPO_PUBLIC_EXAMPLE_EMAIL || 'navn@mail.example',

  // Only the portal's web site uses the following.
  sisterPortalUrl: process.env.EXPO_PUBLIC_SISTER_PORTAL_URL ?? '',
  realtorSiteUrl: process.env.EXPO_PUBLIC_REALTOR_SITE_URL ?? '',
  contentBaseUrl: process.env.EXPO_PUBLIC_CONTENT_BASE_URL || `${webOrigin}/s3-json`,
  newsletterHost: process.env.EXPO_PUBLIC_NEWSLETTER_HOST ?? '',
  newsletterAccountId: process.env.EXPO_PUBLIC_NEWSLETTER_ACCOUNT_ID || 'c91be2f07d6b3a58e4f2c09d1',
  newsletterAudienceId: process.env.EXPO_PUBLIC_NEWSLETTER_AUDIENCE_ID || '7e1d5b3f90',
  facebookGraphHost: process.env.EXPO_PUBLIC_FACEBOOK_GRAPH_HOST ?? '',
  facebookPixelApiVersion: process.env.EXPO_PUBLIC_FACEBOOK_PIXEL_API_VERSION ?? '',
  facebookPixelId: process.env.EXPO_PUBLIC_FACEBOOK_PIXEL_ID ?? '',
  facebookPixelTestCode: process.env.EXPO_PUBLIC_FACEBOOK_PIXEL_TEST_CODE ?? '',
  googleAnalyticsHost: process.env.EXPO_PUBLIC_GOOGLE_ANALYTICS_HOST ?? '',
  googleAnalyticsMeasurementId: process.env.EXPO_PUBLIC_GOOGLE_ANALYTICS_MEASUREMENT_ID ?? '',

  // Secrets of its server. Under these names the bundler leaves them out of every app.
  facebookPixelAccessToken: process.env.FACEBOOK_PIXEL_ACCESS_TOKEN ?? '',
  googleAnalyticsApiSecret: process.env.GOOGLE_ANALYTICS_API_SECRET ?? '',
  datafordelerUsername: process.env.DATAFORDELER_USERNAME ?? '',
  datafordelerPassword: process.env.DATAFORDELER_PASSWORD ?? '',
} as const;

/**
 * In development it runs beside the bundler, so that a phone finds it too. A finished build for the browser is
 * served by the sample backend itself.
 */
function findSampleBackend() {
  const origin = bundleOrigin();
  if (!origin) return `http://localhost:${SAMPLE_BACKEND_PORT}`;
  if (process.env.NODE_ENV === 'production') return origin;
  return origin.replace(/^(https?:\/\/[^/]*?)(:\d+)?$/, `$1:${SAMPLE_BACKEND_PORT}`);
}

function standIn(path: string) {
  return sampleBackend && sampleBackend + path;
}

function withoutEndSlash(address: string | undefined) {
  return address?.replace(/\/+$/, '') ?? '';
}
