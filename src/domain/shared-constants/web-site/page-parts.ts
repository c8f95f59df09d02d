import { AddressType } from '@/api-client/enums';

export const PresentationModalTabKeys = {
  Map: 'map',
  Images: 'images',
  FloorPlan: 'floorPlan',
} as const;
export type PresentationModalTabKeys =
  (typeof PresentationModalTabKeys)[keyof typeof PresentationModalTabKeys];

export const MapToolbarWidgetType = {
  Cadastre: 'cadastre',
  SoldHomes: 'soldHomes',
  SoilPollution: 'soilPollution',
  Transport: 'transport',
  Flood: 'flood',
  Area: 'area',
  SunPath: 'sunPath',
} as const;
export type MapToolbarWidgetType = (typeof MapToolbarWidgetType)[keyof typeof MapToolbarWidgetType];

export const validAddressTypesForStatistics: readonly AddressType[] = [
  AddressType.Condo,
  AddressType.HolidayHouse,
  AddressType.Villa,
  AddressType.TerracedHouse,
];

/** In milliseconds. */
export const toastDuration = 3500;
