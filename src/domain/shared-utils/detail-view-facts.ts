import type { Building } from '@/api-client/records/address';
import type { CasePreview } from '@/api-client/records/case-preview';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { PresentationTheme } from '@/domain/shared-constants/presentation-theme';

type Facts = Record<string, string>;

/** Packs many facts into one analytics parameter: "energyL:C|timeOnMarketB:12". */
export function objectToString(facts: Facts): string {
  return Object.entries(facts)
    .map(([name, value]) => `${name}:${value}`)
    .join('|');
}

export function buildEnergyTimeOnMarket(record: {
  case?: Pick<CaseModel, 'energyLabel' | 'timeOnMarket'>;
}): string {
  const { energyLabel = '', timeOnMarket } = record.case ?? {};
  return objectToString({
    energyL: energyLabel,
    timeOnMarketB: toText((timeOnMarket?.total ?? timeOnMarket?.current)?.days),
    timeOnMarketA: toText(timeOnMarket?.current?.days),
  });
}

/** The main facts that a presentation page of this theme shows. */
export function buildMetaData(
  record: Partial<AddressModel> | CasePreview,
  theme: PresentationTheme,
): string | undefined {
  if (isCasePreview(record)) return objectToString(previewFacts(record));
  const facts = FACTS[theme]?.(record);
  return facts && objectToString(facts);
}

export function isCasePreview(record: Partial<AddressModel> | CasePreview): record is CasePreview {
  return 'previewID' in record;
}

export function buildMoreData1to5({ buildings, floor }: { buildings?: Building[]; floor?: string }) {
  const building = buildings?.[0];
  if (!building) return undefined;
  return objectToString({
    renov: toFact(building.yearRenovated),
    floorLvl: (building.numberOfFloors ? `${building.numberOfFloors}-` : '') + (floor ?? ''),
    garage: '',
    toil: toFact(building.numberOfToilets),
    varme: building.heatingInstallation?.toLocaleLowerCase('da-DK') ?? '',
  });
}

export function buildMoreData6toEnd({
  buildings,
  weightedArea,
}: {
  buildings?: Building[];
  weightedArea?: number;
}) {
  const building = buildings?.[0];
  if (!building) return undefined;
  return objectToString({
    oWall: '',
    area: toFact(weightedArea),
    roof: '',
    roofType: building.roofingMaterial ?? '',
  });
}

const FACTS: { [theme in PresentationTheme]?: (address: Partial<AddressModel>) => Facts } = {
  [PresentationTheme.OnMarket]: ({ case: listing }) => ({
    pay: toFact(listing?.realEstate?.downPayment),
    sqmPr: toFact(listing?.perAreaPrice),
    sqm: toFact(listing?.lotArea),
    floor: toFact(listing?.address?.floor),
    rooms: toFact(listing?.numberOfRooms),
    fees: toFact(listing?.monthlyExpense),
    built: toFact(listing?.yearBuilt),
  }),
  [PresentationTheme.Rental]: ({ case: listing }) => ({
    depo: toFact(listing?.priceCash),
    size: toFact(listing?.housingArea),
    rooms: toFact(listing?.numberOfRooms),
    period: toFact(listing?.rental?.maxRentalMonth) || 'ubegrænset',
    from: listing?.rental?.from || 'lige nu',
  }),
  [PresentationTheme.OffMarket]: ({ latestValuation, buildings, registrations = [] }) => {
    const [lastSale] = [...registrations].sort((first, second) =>
      (second.date ?? '').localeCompare(first.date ?? ''),
    );
    return {
      value: toFact(latestValuation),
      sqm: toFact(buildings?.[0]?.housingArea),
      lastPrice: toText(lastSale?.amount),
      sqmPr: toText(lastSale?.perAreaPrice),
      rooms: '',
    };
  },
};

function previewFacts({ price, perAreaPrice, lotArea, numberOfRooms, yearBuilt }: CasePreview): Facts {
  return {
    pay: toFact(price),
    sqmPr: toFact(perAreaPrice),
    sqm: toFact(lotArea),
    rooms: toFact(numberOfRooms),
    built: toFact(yearBuilt),
  };
}

/** A zero says nothing about a home. */
function toFact(value?: string | number | null): string {
  return value ? String(value) : '';
}

export function toText(value?: number | null): string {
  return String(value ?? '');
}
