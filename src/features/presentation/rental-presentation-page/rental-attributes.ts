import type { CaseModel } from '@/domain/domain-cases/create-case';
import { ADDRESS_TYPES_SUPPORTING_ELEVATOR_TERRACE_BALCONY } from '@/domain/shared-constants/home-facts';
import type { AddressAttribute } from '@/ui/ui-molecules/address-attributes-list/address-attribute';
import { measure } from '../home-page/case-attributes';

/** The facts that a rental is judged by at first sight. What its realtor did not say is left out. */
export function rentalAttributes(home: CaseModel, compact = false): AddressAttribute[] {
  const { rental, addressType, hasTerrace, hasElevator, hasBalcony } = home;
  const isFlat = ADDRESS_TYPES_SUPPORTING_ELEVATOR_TERRACE_BALCONY.includes(addressType);
  const answers: AddressAttribute[] = [
    { name: 'petsAllowed', value: rental?.petsAllowed },
    { name: 'rightOfFirstRefusal', value: rental?.rightOfFirstRefusal },
  ];
  return [
    ...measure({ name: 'housingArea', value: home.housingArea }),
    ...measure({ name: 'numberOfRooms', value: home.numberOfRooms, compact }),
    ...answers.filter(({ value }) => value !== undefined),
    ...(isFlat
      ? ([
          { name: 'hasTerrace', value: hasTerrace },
          { name: 'hasElevator', value: hasElevator },
          { name: 'hasBalcony', value: hasBalcony },
        ] as const)
      : []),
  ];
}
