import type { CasePreview } from '@/api-client/records/case-preview';
import { createAddress } from '@/domain/domain-addresses/create-address';
import { createCase } from '@/domain/domain-cases/create-case';
import { sampleAddresses } from '@/domain/samples/addresses';
import { PresentationTheme } from '@/domain/shared-constants/presentation-theme';
import { buildDetailViewParams } from './build-detail-view-params';
import {
  buildEnergyTimeOnMarket,
  buildMetaData,
  buildMoreData1to5,
  buildMoreData6toEnd,
} from './detail-view-facts';

const { onMarket, offMarket, rental } = sampleAddresses;

const preview: CasePreview = {
  previewID: 'p1',
  price: 3_000_000,
  numberOfRooms: 4,
  address: {
    type: 'terraced house',
    zip: { zipCode: 8000, name: 'Aarhus C' },
    coordinates: { lat: 56, lon: 10 },
    municipality: { name: 'Aarhus', municipalityCode: 751 },
  },
};

describe('the analytics of a presentation page', () => {
  it('describe a sold home without agency and price', () => {
    const soldHome = {
      ...offMarket,
      latestValuation: 3_200_000,
      registrations: [...(offMarket.registrations ?? [])].reverse(),
    };
    expect(buildDetailViewParams(createAddress(soldHome), PresentationTheme.OffMarket)).toEqual({
      detailAddress: 'OFFMARKET: Mosevej 7B, 1. tv.|Skovkanten, 6999 Blåbæk',
      detailCommune: 'Blåbæk',
      detailCommuneCode: '999',
      detailType: 'solgt',
      detailPropertyClass: 'andelsbolig',
      detailMetaData: 'value:3200000|sqm:200|lastPrice:500000|sqmPr:2500|rooms:',
    });
  });

  it('describe a home for sale in full', () => {
    const params = buildDetailViewParams(createAddress(onMarket), PresentationTheme.OnMarket, {
      isFloorPlanEnabled: true,
    });
    expect(params).toEqual({
      detailRealtorAgency: 'Hus & Have',
      detailAddress: 'Åbrinken 12, 2. th.|Åbyen, 6999 Blåbæk',
      detailCommune: 'Blåbæk',
      detailCommuneCode: '999',
      detailType: 'salg',
      detailPropertyClass: 'ejerlejlighed',
      detailPropertyPrice: '1000000',
      detailPropertyEnergyTimeOnMarket: 'energyL:C|timeOnMarketB:21|timeOnMarketA:21',
      detailMetaData: 'pay:50000|sqmPr:14000|sqm:4503|floor:2|rooms:1|fees:2000|built:1900',
      detailMoreData1to5: 'renov:1995|floorLvl:2-2|garage:|toil:|varme:fjernvarme',
      detailMoreData6toEnd: 'oWall:|area:142|roof:|roofType:Tegl',
      detailFloorplan: 'no',
    });
  });

  it('describe a coming home by its area, and a rental by its terms', () => {
    expect(buildDetailViewParams(preview, PresentationTheme.Preview)).toMatchObject({
      detailAddress: '8000 Aarhus C',
      detailCommuneCode: '751',
      detailType: 'kommer snart',
      detailPropertyPrice: '3000000',
      detailMetaData: 'pay:3000000|sqmPr:|sqm:|rooms:4|built:',
    });
    expect(buildDetailViewParams(createAddress(rental), PresentationTheme.Rental)).toMatchObject({
      detailPropertyPrice: '12500',
      detailMetaData: 'depo:37500|size:136|rooms:4|period:ubegrænset|from:2023-09-01',
    });
  });

  it('leave empty what is not known', () => {
    const listing = createCase({
      caseID: 'a',
      addressType: 'villa',
      timeOnMarket: { current: { days: 12 } },
    });
    expect(buildEnergyTimeOnMarket({ case: listing })).toBe('energyL:|timeOnMarketB:12|timeOnMarketA:12');
    expect(buildMetaData({ case: listing }, PresentationTheme.Rental)).toMatch(
      /period:ubegrænset\|from:lige nu$/,
    );
    expect(buildMetaData({ registrations: [] }, PresentationTheme.OffMarket)).toMatch(/lastPrice:\|sqmPr:\|/);
    expect(buildMoreData1to5({ buildings: [], floor: '3' })).toBeUndefined();
    expect(buildMoreData6toEnd({ buildings: [{ roofingMaterial: 'Tegl' }], weightedArea: 0 })).toBe(
      'oWall:|area:|roof:|roofType:Tegl',
    );
  });
});
