import type { AddressModel } from '@/domain/domain-addresses/create-address';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { ADDRESS_TYPES_SUPPORTING_ELEVATOR_TERRACE_BALCONY } from '@/domain/shared-constants/home-facts';
import type { AddressAttribute } from '@/ui/ui-molecules/address-attributes-list/address-attribute';

type Measure = Extract<AddressAttribute, { value: number }>;

/** The facts that a home is judged by at first sight. Unknown measures are left out. */
export function caseAttributes(home: CaseModel, address?: AddressModel, compact = false): AddressAttribute[] {
  return [
    ...measure({ ...HOUSING_AREA, value: home.housingArea }),
    ...measure({ ...WEIGHTED_AREA, value: home.weightedArea }),
    ...measure({ name: 'numberOfRooms', value: home.numberOfRooms, compact }),
    ...measure({ name: 'lotArea', value: isFlat(home) ? undefined : home.lotArea }),
    ...measure({ name: 'yearBuilt', value: home.yearBuilt }),
    ...measure({
      name: 'numberOfToilets',
      value: home.numberOfToilets ?? address?.buildings[0]?.numberOfToilets,
    }),
    ...flatAttributes(home),
  ];
}

/** What only flats are asked about. */
export function flatAttributes(home: CaseModel): AddressAttribute[] {
  if (!isFlat(home)) return [];
  return [
    { name: 'hasTerrace', value: home.hasTerrace },
    { name: 'hasElevator', value: home.hasElevator },
    { name: 'hasBalcony', value: home.hasBalcony },
  ];
}

function isFlat({ addressType }: CaseModel) {
  return ADDRESS_TYPES_SUPPORTING_ELEVATOR_TERRACE_BALCONY.includes(addressType);
}

export function measure({ value, ...rest }: Omit<Measure, 'value'> & { value?: number }): Measure[] {
  return value ? [{ ...rest, value }] : [];
}

export const HOUSING_AREA = {
  name: 'housingArea',
  labelPrefix: 'Boligareal',
  tooltipTitle: 'Boligareal',
  tooltipBody: 'Boligareal er boligens samlede areal godkendt til beboelse, fx stue, køkken og værelse',
} as const;

export const WEIGHTED_AREA = {
  name: 'weightedArea',
  labelPrefix: 'Vægtet areal',
  tooltipTitle: 'Vægtet areal',
  tooltipBody:
    'Vægtet areal er det beregnede samlede areal, hvor boligens rum, fx kælder og udhuse, indgår i forskellige grad alt efter deres brugsværdi. Det vægtede areal er ofte større end boligareal.',
} as const;
