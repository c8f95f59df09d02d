/*
 * Builds the links that pass through the portal's forwarding addresses. Listing links carry the id
 * in the path and go through `forwardingLink`, which takes a ready-made query and mends a base
 * without a closing slash. The links to banks, promotions and banners put everything in the query
 * instead, which `formQuery` encodes pair by pair. There, a value wrapped in `ifGiven` disappears
 * when it is empty, and a bare pair stays in the link with an empty value.
 */
import {
  type AddressType,
  BannerInteractionSource,
  InteractionSourceEnum,
  type MortgageSource,
  PromotionInteractionSource,
} from '@/api-client/enums';
import { encodeFormText } from '@/api-client/request/form-encoding';

// The portal's web site counts each click on a link that leads out of the portal, and forwards the visitor.

/** `params` is a finished query, such as "is=ios_app". */
export function buildCaseRedirectUrl(caseID: string, base = '/', params?: string, isHighlighted?: boolean) {
  // When the listing is not highlighted, the second part is false or undefined and is filtered
  // out.
  return forwardingLink(base, 'viderestilling', caseID, [params, isHighlighted && 'h=1']);
}

export function buildCasePreviewRedirectUrl(previewID: string, base = '/', params?: string) {
  return forwardingLink(base, 'viderestillingkommersnart', previewID, [params]);
}

export function buildCaseOpenHouseRedirectUrl(caseID: string, base = '/', params?: string) {
  return forwardingLink(base, 'viderestillingaabenthus', caseID, [params]);
}

export function buildHighlightedCaseRedirectUrl(caseID: string, base = '/', params?: string) {
  return forwardingLink(base, 'viderestillingfremhaevet', caseID, [params]);
}

export type MortgageRedirectParams = {
  bankName: string;
  /**
   * These are joined into one `tracking` value, together with the address type and the bank's
   * name.
   */
  trackingParams: { actionId?: string; actionLabel?: string; bankPosition?: string; viewSize?: string };
  /** What the visitor asked the bank for, such as "counselling". */
  target: string;
  cityName: string;
  /**
   * Sent as an empty parameter when missing, as are the price and the payout.
   */
  zipCode?: number;
  /** Money is in kroner. */
  price?: number;
  payout?: number;
  /**
   * Left out of the link when it is 0 as well as when it is missing.
   */
  ownershipCost?: number;
  address?: string;
  addressType?: AddressType;
  mortgageSource?: MortgageSource;
  imageUrl?: string;
  targetUrl?: string;
  /** Size of the window, as "390x844". */
  dimensions?: string;
  caseID?: string;
  previewID?: string;
};

/** The base of this and the following links ends in "/". */
export function buildCalcMortgageRedirectUrl(
  params: MortgageRedirectParams,
  base = '/',
  source: InteractionSourceEnum = InteractionSourceEnum.WebApp,
) {
  const { bankName, addressType, trackingParams } = params;
  const { actionId, actionLabel, bankPosition, viewSize } = trackingParams;
  // `tracking` has six fields told apart by their place. `join` writes a missing one as empty
  // text, so the five bars are there even when nothing is known: with only the bank "X" it reads
  // "|X||||". A new field belongs at the end, or the later ones shift.
  const query = formQuery([
    ['bankName', bankName],
    ['tracking', [addressType, bankName, actionId, actionLabel, bankPosition, viewSize].join('|')],
    ...ifGiven('targetUrl', params.targetUrl),
    ...ifGiven('imageUrl', params.imageUrl),
    ...ifGiven('ownershipCost', params.ownershipCost),
    ...ifGiven('address', params.address),
    ['cityName', params.cityName],
    ['zipCode', params.zipCode],
    ['payout', params.payout],
    ['price', params.price],
    ['target', params.target],
    ['addressType', addressType?.toLowerCase()],
    ['mortgageSource', params.mortgageSource?.toLowerCase()],
    ...ifGiven('d', params.dimensions),
    ...ifGiven('caseID', params.caseID),
    ...ifGiven('previewID', params.previewID),
    ['is', source],
  ]);
  return `${base}externalredirect/beregnlaanredirect?${query}`;
}

export type PromotionRedirectParams = {
  promotionID: string;
  sessionID: string;
  addressID?: string;
  url?: string;
  dimensions?: string;
};

export function buildPromotionsRedirectUrl(
  params: PromotionRedirectParams,
  base = '/',
  source: PromotionInteractionSource = PromotionInteractionSource.WebApp,
) {
  // The target address goes in as the parameter `u` and is encoded whole, so its own "?" and "&"
  // do not mix with those of this link.
  const query = formQuery([
    ['sessionID', params.sessionID],
    ['promotionID', params.promotionID],
    ['is', source],
    ...ifGiven('d', params.dimensions),
    ...ifGiven('addressID', params.addressID),
    ...ifGiven('u', params.url),
  ]);
  return `${base}externalredirect/promotionredirect?${query}`;
}

export function buildBannerRedirectUrl(
  params: { bannerID: string; dimensions?: string },
  base = '/',
  source: BannerInteractionSource = BannerInteractionSource.WebApp,
) {
  const query = formQuery([
    ['bannerID', params.bannerID],
    ['is', source],
    ...ifGiven('d', params.dimensions),
  ]);
  return `${base}externalredirect/bannerredirect?${query}`;
}

/**
 * Neither the id nor the query parts are encoded here, so both must arrive fit for a URL.
 */
function forwardingLink(base: string, path: string, id: string, queryParts: (string | false | undefined)[]) {
  // Empty parts go before joining, and without any part left the "?" is dropped too. An empty
  // string and "h=1" give just "?h=1".
  const query = queryParts.filter(Boolean).join('&');
  return `${base}${base.endsWith('/') ? '' : '/'}${path}/${id}${query && `?${query}`}`;
}

type QueryPair = [key: string, value: string | number | null | undefined];

/**
 * Returns a list of one pair or none, to be spread among the others. The test is for truthiness,
 * so 0 and empty text count as not given.
 */
function ifGiven(...[key, value]: QueryPair): QueryPair[] {
  return value ? [[key, value]] : [];
}

/**
 * Only null and undefined turn into empty text here; 0 is kept and written as "0".
 */
function formQuery(pairs: QueryPair[]) {
  return pairs.map(([key, value]) => `${key}=${encodeFormText(String(value ?? ''))}`).join('&');
}
