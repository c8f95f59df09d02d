import type { TravelTypeEnum } from '@/domain/shared-constants/travel-types';

/** "Rejsetid i bil fra boligen" */
export const travelMethodPrepositionLabelMap: Record<TravelTypeEnum, string> = {
  car: 'i ',
  transit: 'med ',
  bike: 'på ',
  walk: '',
};

export const travelMethodLabelMap: Record<TravelTypeEnum, string> = {
  car: 'bil',
  transit: 'offentlig transport',
  bike: 'cykel',
  walk: 'gående',
};
