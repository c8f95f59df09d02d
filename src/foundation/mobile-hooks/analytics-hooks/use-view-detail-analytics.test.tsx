import { act, renderHook } from '@testing-library/react-native';
import type { Bank } from '@/api-client/records/bank';
import { createAddress } from '@/domain/domain-addresses/create-address';
import { createCase } from '@/domain/domain-cases/create-case';
import { sampleAddresses } from '@/domain/samples/addresses';
import { sampleCase } from '@/domain/samples/sample-case';
import { installAnalytics } from '@/platform/analytics/analytics';
import { createMemoryAnalytics } from '@/platform/analytics/memory-analytics';
import { useViewDetailAnalytics } from './use-view-detail-analytics';

const sent: unknown[][] = [];
const longText = 'x'.repeat(150);

beforeEach(() => {
  sent.length = 0;
  installAnalytics(createMemoryAnalytics({ onEvent: (...event) => sent.push(event) }));
  jest.spyOn(console, 'log').mockImplementation();
});

type Home = NonNullable<Parameters<typeof useViewDetailAnalytics>[0]>;
const show = (initialProps: Home) => renderHook(useViewDetailAnalytics, { initialProps });
const settle = () => act(async () => {});

it('tells of a home once it is there, and again when its record has changed', async () => {
  const { rerender } = show({});
  await settle();
  expect(sent).toEqual([]);

  const caseInstance = createCase(sampleCase);
  const address = createAddress(sampleAddresses.offMarket);
  rerender({ caseInstance, address });
  rerender({ caseInstance, address });
  rerender({ caseInstance: { ...caseInstance, priceCash: 900_000 }, address });
  await settle();
  expect(sent).toEqual([
    ['view_detail_screen', expect.objectContaining({ detailType: 'salg', detailPropertyPrice: '1000000' })],
    ['view_detail_screen', expect.objectContaining({ detailType: 'salg', detailPropertyPrice: '900000' })],
  ]);
});

it('cuts what is too long, but not the address of a home for sale', async () => {
  const listing = createCase(sampleCase);
  const [forSale, sold] = [
    { ...listing, address: { ...sampleAddresses.onMarket, roadName: longText, buildings: [] } },
    createAddress({ ...sampleAddresses.offMarket, roadName: longText }),
  ];
  if (forSale.realtor) forSale.realtor.name = longText;
  show({ caseInstance: forSale });
  show({ address: sold });
  await settle();

  expect(sent[0]?.[1]).toMatchObject({
    detailRealtorAgency: longText.slice(0, 99),
    detailAddress: expect.stringContaining(longText),
    detailMoreData1to5: '',
    detailMoreData6toEnd: '',
  });
  expect(sent[1]?.[1]).toEqual({
    detailRealtorAgency: '',
    detailAddress: longText.slice(0, 99),
    detailCommune: 'Blåbæk',
    detailCommuneCode: '999',
    detailType: 'solgt',
    detailPropertyClass: 'andelsbolig',
    detailPropertyPrice: '',
    detailPropertyEnergyTimeOnMarket: '',
    detailMetaData: expect.stringMatching(/^value:.*\|lastPrice:500000\|sqmPr:2500\|rooms:$/),
    detailMoreData1to5: '',
    detailMoreData6toEnd: '',
  });
});

it.each([
  ['common', 1, 'Bank - Læs mere', 'first position'],
  ['counselling', 2, 'Bank - Book møde', 'second position'],
  ['advisor', 3, 'Bank - Læs mere', 'second position'],
] as const)('tells of a bank left for by "%s" in place %d', async (target, place, type, position) => {
  const bank = { name: 'Bank', redirectLinkLabel: 'Læs mere, gratis', counsellingLinkLabel: 'Book møde' };
  show({}).result.current.trackMorgageAction(bank as Bank, target, place);
  await settle();
  expect(sent).toEqual([['exit', { type, position, variation: 'detail view' }]]);
});

it('leaves the page alone where a home cannot be told of', () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  const address = { ...createAddress(sampleAddresses.offMarket), registrations: 7 as never };
  renderHook(() => useViewDetailAnalytics({ address }));
  expect(error).toHaveBeenCalledWith(expect.stringMatching(/^Failed to tell/), expect.any(TypeError));
});
