import type { PromotionRecord } from '@/api-client/records/promotion';
import { promotionsService } from '@/data-access/promotions/promotions-service';
import { promotionsSessionService } from '@/data-access/promotions/promotions-session-service';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { createAddress } from '@/domain/domain-addresses/create-address';
import { sampleAddresses } from '@/domain/samples/addresses';
import { settled } from '../../../../sample-backend/settled-for-tests';
import { startForTests } from '../../../../sample-backend/start-for-tests';
import { promotionsForAddress } from './promotions-for-address';
import { promotionsSessionStorage } from './promotions-session-storage';
import { promotionsStorage } from './promotions-storage';

let backend: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  backend = await startForTests();
  promotionsSessionService.storageService = promotionsSessionStorage;
  promotionsService.storageService = promotionsStorage;
  promotionsSessionService.start();
  promotionsService.connect();
});
afterAll(() => backend.close());

it('gives each page the promotions that suit its own home', async () => {
  const forSale = createAddress(sampleAddresses.onMarket);
  const sold = { ...forSale, case: undefined, energyLabel: 'c', registrations: [{ amount: 1_500_000 }] };
  const first = await shownFor(forSale);
  expect(first).toHaveLength(2);
  const second = await shownFor(sold);
  expect(second[0]?.displayOn).toBe('off_market_property_detail_page');
  expect(first[0]?.displayOn).toBe('property_detail_page');

  const questions = (await backend.requests()).map(({ query }) => query);
  expect(questions).toMatchObject([
    { price: String(forSale.case?.priceCash), displayOn: 'property_detail_page' },
    { price: '1500000', energyLabel: 'C' },
  ]);
  expect(await shownFor(sold)).toEqual(second);
  expect(await backend.requests()).toHaveLength(2);
});

it('goes by the last sale of a home that is offered without a price', async () => {
  const forSale = createAddress(sampleAddresses.onMarket);
  const unpriced = { ...forSale, case: forSale.case && { ...forSale.case, priceCash: undefined } };
  await backend.reset();
  await shownFor({ ...unpriced, registrations: [{ amount: 1_250_000 }] });
  expect(await backend.requests()).toMatchObject([
    { query: { price: '1250000', displayOn: 'property_detail_page' } },
  ]);
});

it('waits for the promotions of a home whose page is opened again before they have come', async () => {
  const forSale = createAddress(sampleAddresses.onMarket);
  const sold = { ...forSale, case: undefined, registrations: [{ amount: 2_750_000 }] };
  await shownFor(forSale);
  promotionsForAddress(sold).subscribe().unsubscribe();
  expect(await shownFor(sold)).toHaveLength(2);
});

async function shownFor(address: AddressModel) {
  let shown: readonly PromotionRecord[] = [];
  promotionsForAddress(address).subscribe((promotions) => {
    shown = promotions;
  });
  await settled();
  return shown;
}
