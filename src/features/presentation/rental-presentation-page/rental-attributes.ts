import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { AddressAttribute } from '@/ui/ui-molecules/address-attributes-list/address-attribute';
import { flatAttributes, measure } from '../home-page/case-attributes';

/** The facts that a rental is judged by at first sight. What its realtor did not say is left out. */
export function rentalAttributes(home: CaseModel, compact = false): AddressAttribute[] {
  const answers: AddressAttribute[] = [
    { name: 'petsAllowed', value: home.rental?.petsAllowed },
    { name: 'rightOfFirstRefusal', value: home.rental?.rightOfFirstRefusal },
  ];
  return [
    ...measure({ name: 'housingArea', value: home.housingArea }),
    ...measure({ name: 'numberOfRooms', value: home.numberOfRooms, compact }),
    ...answers.filter(({ value }) => value !== undefined),
    ...flatAttributes(home),
  ];
}
