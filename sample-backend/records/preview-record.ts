/*
 * Turns a home into the record of a preview, with its text from listingText, its price for the
 * area from areaPriceOf and its realtor from realtorSummary. The address object has the postal
 * district, the municipality and a rounded position, but neither road nor house number.
 */
import { GisPointTypeEnum, PreviewStatus } from '@/api-client/enums';
import type { CasePreview } from '@/api-client/records/case-preview';
import type { Home } from '../world/world';
import { areaPriceOf } from './area-price';
import { listingText } from './listing-text';
import { realtorSummary } from './realtor-record';

/** Two decimals show the neighbourhood, not the house. */
const DECIMALS_OF_AN_AREA = 2;

/** A home that is coming soon, without the address that its realtor keeps back. */
export function previewRecord(home: Home, origin: string): CasePreview {
  const { town, zipCode } = home.road;
  const { title, body } = listingText(home);
  // Spreading false adds no key, so a plot with a living area of 0 lacks area, rooms and year
  // instead of showing zeros. A latitude of 55.676098 goes out as 55.68.
  return {
    previewID: home.previewID ?? '',
    status: PreviewStatus.Open,
    title,
    description: body,
    price: home.price,
    perAreaPrice: Math.round(areaPriceOf(home)),
    ...(home.livingArea > 0 && {
      livingArea: home.livingArea,
      numberOfRooms: home.rooms,
      yearBuilt: home.yearBuilt,
    }),
    ...(home.lotArea > 0 && { lotArea: home.lotArea }),
    address: {
      type: home.addressType,
      zip: { zipCode, name: town.zip.name },
      coordinates: {
        lat: Number(home.latitude.toFixed(DECIMALS_OF_AN_AREA)),
        lon: Number(home.longitude.toFixed(DECIMALS_OF_AN_AREA)),
        type: GisPointTypeEnum.Epsg4326,
      },
      municipality: { name: town.municipality.name, municipalityCode: town.municipality.code },
    },
    realtor: realtorSummary(home.realtor, origin),
  };
}
