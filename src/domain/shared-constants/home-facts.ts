import { AddressType } from '@/api-client/enums';

export const energyLabels = ['A', 'B', 'C', 'D', 'E', 'F', 'G'] as const;

export const ADDRESS_TYPES_SUPPORTING_ELEVATOR_TERRACE_BALCONY: readonly AddressType[] = [AddressType.Condo];

export const ADDRESS_TYPES_NOT_SUPPORTING_PER_AREA_PRICE: readonly AddressType[] = [
  AddressType.Cooperative,
  AddressType.HolidayPlot,
  AddressType.FullYearPlot,
];
