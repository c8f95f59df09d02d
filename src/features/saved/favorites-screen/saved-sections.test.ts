import type { SavedAddress } from '@/data-access/user/favorite';
import { CaseFactory } from '@/domain/domain-cases/case-factory';
import { toFavoritePins } from './favorite-pins';
import { toSavedRows } from './saved-sections';

const coordinates = { lat: 55, lon: 12 };
const villa = CaseFactory.build({ caseID: 'villa', distinction: 'real_estate', coordinates, priceCash: 7 });
const flat = CaseFactory.build({ caseID: 'flat', distinction: 'rental', coordinates: undefined });
const sold = (addressID: string, place?: object) =>
  ({ addressID, coordinates: place, registrations: [{ amount: 5 }] }) as unknown as SavedAddress;

it('tells by title what became of the saved homes', () => {
  const homes = { onMarket: [flat, villa], offMarket: [sold('farm')], previews: [] };
  expect(toSavedRows(homes).map(({ id }) => id)).toEqual([
    ...['Til salg', 'villa', 'Til leje', 'flat'],
    ...['Solgte boliger', 'farm'],
  ]);
  expect(toSavedRows({ onMarket: [], offMarket: [], previews: [] })).toEqual([]);
});

it('has one pin for all homes at a place, and none for a home without one', () => {
  const nowhere = { lat: 0, lon: 0 };
  const pins = toFavoritePins([villa, flat], [sold('farm', coordinates), sold('lost', nowhere), sold('odd')]);
  expect(pins.map((group) => group.map(({ id }) => id))).toEqual([['villa', 'farm']]);
});
