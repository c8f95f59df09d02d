import { AddressType } from '@/api-client/enums';
import { settled } from '../../../sample-backend/settled-for-tests';
import { startForTests } from '../../../sample-backend/start-for-tests';
import { until } from '../../../sample-backend/until-for-tests';
import { calculateMortgageService } from './calculate-mortgage-service';
import { calculateMortgageStore } from './calculate-mortgage-store';

let backend: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  backend = await startForTests();
});
afterAll(() => backend.close());

it('shows the banks of the home that was asked about last', async () => {
  // The first answer would come last, and fail.
  await backend.disturb({ path: '/calculate_mortgage/banks', status: 500, delayMs: 100, times: 1 });
  calculateMortgageService.fetchCalculateMortgageBanks(AddressType.Villa);
  await until(async () => (await backend.requests()).length > 0);
  calculateMortgageService.fetchCalculateMortgageBanks(AddressType.Condo);
  await settled();
  expect(calculateMortgageStore.value).toMatchObject({ isLoading: false, error: undefined });
  expect(calculateMortgageStore.getCount()).toBeGreaterThan(2);
});

it('tells a failure from a home that no bank lends money for, until the next attempt', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await backend.disturb({ path: '/calculate_mortgage/banks', status: 500, times: 1 });
  calculateMortgageService.fetchCalculateMortgageBanks(AddressType.Condo);
  await settled();
  expect(calculateMortgageStore.value.error).toBeDefined();
  expect(calculateMortgageStore.getCount()).toBe(0);
  expect(warn).toHaveBeenCalledWith('Error fetching banks', expect.anything());

  calculateMortgageService.fetchCalculateMortgageBanks(AddressType.Condo);
  await settled();
  expect(calculateMortgageStore.value.error).toBeUndefined();
  expect(calculateMortgageStore.getCount()).toBeGreaterThan(0);
});
