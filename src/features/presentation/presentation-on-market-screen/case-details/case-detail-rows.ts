import type { AddressModel } from '@/domain/domain-addresses/create-address';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { DetailItem } from '@/ui/ui-organisms/detail-modal/detail-modal';

type Facts = Pick<CaseModel, 'basementArea' | 'numberOfToilets' | 'weightedArea'>;
type AddressFacts = Partial<Pick<AddressModel, 'floor' | 'weightedArea' | 'buildings'>>;

const UNKNOWN = 'Ikke oplyst';

/** What the realtor says of the home comes first, then what the public register says of its address. */
export function caseDetailRows(home: Facts, address: AddressFacts = {}): DetailItem[] {
  const building = address.buildings?.[0];
  const weightedArea = home.weightedArea ?? address.weightedArea;
  return [
    { label: 'Kælder', value: home.basementArea ? `Ja (${home.basementArea} m²)` : 'Nej' },
    {
      label: 'Antal plan og etage',
      value: `${building?.numberOfFloors ? `${building.numberOfFloors} plan` : ''} - ${floorName(address.floor)}`,
    },
    { label: 'Antal toiletter', value: `${home.numberOfToilets ?? building?.numberOfToilets ?? UNKNOWN}` },
    { label: 'Varmeinstallation', value: building?.heatingInstallation ?? UNKNOWN },
    { label: 'Ydervægge', value: building?.externalWallMaterial ?? UNKNOWN },
    { label: 'Vægtet areal', value: weightedArea ? `${weightedArea} m²` : UNKNOWN },
    { label: 'Tagtype', value: building?.roofingMaterial ?? UNKNOWN },
  ];
}

/** The backend counts the ground floor as 0, and the basement below it. */
const FLOOR_NAMES: Readonly<Record<string, string>> = { '-1': 'kl', '0': 'st' };

function floorName(floor = '') {
  return FLOOR_NAMES[floor] ?? (/\d/.test(floor) ? `${floor} sal` : floor);
}
