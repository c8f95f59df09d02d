import { AddressType, CaseDistinction } from '@/api-client/enums';
import { addressPin, casePin } from './home-pin';

const condo = { addressType: AddressType.Condo };

it.each([
  ['the price of a home for sale', CaseDistinction.RealEstate, 2_500_000],
  ['the rent of one for rent', CaseDistinction.Rental, 9500],
])('tells %s', (_, distinction, priceCash) => {
  const home = { ...condo, distinction, priceCash: 2_500_000, monthlyExpense: 9500 };
  expect(casePin(home)).toMatchObject({ priceCash });
});

it.each([
  ['the valuation', { missingValuation: false, valuationData: { preliminaryPropertyValuation2022: 3 } }, 3],
  ['the last sale where a valuation is missing', { missingValuation: true }, 2],
  ['the last sale until a valuation is there', undefined, 2],
])('tells of an address that is not for sale %s', (_, valuation, priceCash) => {
  const address = { ...condo, registrations: [{ amount: 2 }, { amount: 1 }] };
  const pin = addressPin(address, valuation && { addressID: 'a', ...valuation });
  expect(pin).toMatchObject({ priceCash, isValuation: priceCash === 3 });
});

it('has no place where none is known, rather than one in the sea off Africa', () => {
  expect(casePin({ ...condo, coordinates: undefined }).ll).toBeUndefined();
});
