/*
 * Gathers the facts about a shown home into the flat set of texts that the analytics event
 * carries. The record is either a preview or a full address, and each is first brought to the same
 * small shape by its own describe function. buildDetailViewParams then adds the facts that only
 * homes for sale have. The theme decides which listing data may be used, so it has to match the
 * page that is shown.
 */
import type { CasePreview } from '@/api-client/records/case-preview';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { PresentationTheme } from '@/domain/shared-constants/presentation-theme';
import { formatAddressMultiLine } from '@/domain/shared-formatters/format-address';
import { formatAddressType } from '@/domain/shared-formatters/format-address-type';
import {
  buildEnergyTimeOnMarket,
  buildMetaData,
  buildMoreData1to5,
  buildMoreData6toEnd,
  isCasePreview,
  toText,
} from './detail-view-facts';

/** The parameters of the analytics event that reports a shown presentation page. */
export type DetailViewParams = {
  detailRealtorAgency?: string;
  /**
   * Address lines joined by "|"; for a preview only the zip code and its name.
   */
  detailAddress: string;
  detailCommune: string;
  detailCommuneCode: string;
  detailType: string;
  detailPropertyClass: string;
  /**
   * The cash price for a home for sale, the monthly expense for a rental, and undefined for other
   * full addresses.
   */
  detailPropertyPrice?: string;
  detailPropertyEnergyTimeOnMarket?: string;
  detailMetaData?: string;
  detailMoreData1to5?: string;
  detailMoreData6toEnd?: string;
  /**
   * "yes" or "no" for a home for sale while floor plans are enabled, otherwise undefined, so "no"
   * does mean that there are no images.
   */
  detailFloorplan?: string;
};

/**
 * `satisfies` makes the compiler demand a word for each theme, while `as const` keeps the exact
 * words as types.
 */
export const detailTypeMap = {
  [PresentationTheme.OnMarket]: 'salg',
  [PresentationTheme.Rental]: 'leje',
  [PresentationTheme.OffMarket]: 'solgt',
  [PresentationTheme.Foreclosure]: 'auktion',
  [PresentationTheme.Preview]: 'kommer snart',
} as const satisfies Record<PresentationTheme, string>;

export function buildDetailViewParams(
  record: AddressModel | CasePreview,
  theme: PresentationTheme,
  { isFloorPlanEnabled = false }: { isFloorPlanEnabled?: boolean } = {},
): DetailViewParams {
  // The kind of record decides here, not the theme, so a preview is described as one under any
  // theme.
  const home = isCasePreview(record) ? describePreview(record) : describeAddress(record, theme);
  // Set only for a full address shown as for sale. It is the one switch for the energy, further
  // data and floor plan fields, which stay undefined without it.
  const address = isCasePreview(record) || theme !== PresentationTheme.OnMarket ? undefined : record;
  return {
    detailRealtorAgency: home.agency,
    detailAddress: home.addressLines.join('|'),
    detailCommune: home.municipality?.name ?? '',
    detailCommuneCode: String(home.municipality?.municipalityCode ?? ''),
    detailType: detailTypeMap[theme],
    detailPropertyClass: formatAddressType(home.addressType).toLocaleLowerCase('da-DK'),
    detailPropertyPrice: home.price,
    detailPropertyEnergyTimeOnMarket: address && buildEnergyTimeOnMarket(address),
    detailMetaData: buildMetaData(record, theme),
    detailMoreData1to5: address && buildMoreData1to5(address),
    detailMoreData6toEnd: address && buildMoreData6toEnd(address),
    detailFloorplan:
      address && isFloorPlanEnabled ? yesOrNo(address.case?.floorPlanImages?.length) : undefined,
  };
}

/**
 * A preview gives away no street, so the zip code line is all the address there is.
 */
function describePreview({ address, realtor, price }: CasePreview) {
  return {
    agency: realtor?.realtorBranch.name,
    addressLines: [`${address.zip.zipCode} ${address.zip.name}`],
    municipality: address.municipality,
    addressType: address.type,
    price: toText(price),
  };
}

function describeAddress(address: AddressModel, theme: PresentationTheme) {
  const isForSale = theme === PresentationTheme.OnMarket;
  const isListed = isForSale || theme === PresentationTheme.Rental;
  // An address can hold a case even when the page is about something else, such as a past sale.
  // Dropping it here keeps its agency and price out of the event.
  const listing = isListed ? address.case : undefined;
  // Address and type come from the listing when there is one, else from the address record. The
  // municipality is taken from the address record in both cases.
  return {
    agency: listing?.realtor?.realtorBranch.name,
    addressLines: formatAddressMultiLine(listing ? listing.address : address),
    municipality: address.municipality,
    addressType: listing ? listing.addressType : address.addressType,
    price: isListed ? toText(isForSale ? listing?.priceCash : listing?.monthlyExpense) : undefined,
  };
}

function yesOrNo(value: unknown): 'yes' | 'no' {
  // Takes a count as well as a flag: 0 images or no list at all give "no".
  return value ? 'yes' : 'no';
}
