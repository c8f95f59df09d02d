import type { AddressModel } from '@/domain/domain-addresses/create-address';
import type { AddressAttribute } from '@/ui/ui-molecules/address-attributes-list/address-attribute';
import { HOUSING_AREA, measure, WEIGHTED_AREA } from '../home-page/case-attributes';

type Measures = Pick<AddressModel, 'livingArea' | 'weightedArea' | 'buildings'>;

/** What the registers know of a home that nobody offers. */
export function soldAttributes({ livingArea, weightedArea, buildings }: Measures): AddressAttribute[] {
  const main = buildings[0];
  return [
    ...measure({ ...HOUSING_AREA, value: livingArea || main?.housingArea }),
    ...measure({ ...WEIGHTED_AREA, value: weightedArea }),
    ...measure({ name: 'numberOfRooms', value: main?.numberOfRooms }),
    ...measure({ name: 'yearBuilt', value: main?.yearBuilt }),
    ...measure({ name: 'numberOfToilets', value: main?.numberOfToilets }),
  ];
}
