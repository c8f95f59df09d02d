import { CaseFactory } from '@/domain/domain-cases/case-factory';
import { marketCards } from './market-cards';

const home = CaseFactory.build({
  addressType: 'condo',
  priceCash: 2_000_000,
  perAreaPrice: 43_400.4,
  priceChangePercentage: undefined,
  timeOnMarket: { current: { days: 1012 } },
});
const averages = {
  avgSoldPrice: 2_281_700,
  avgPerAreaSoldPrice: 40_000,
  avgSoldTimeOnMarket: 47.6,
  avgPriceChangePercentage: -3.2,
};
const read = (...cards: Parameters<typeof marketCards>) =>
  marketCards(...cards).map(({ title, fact, highlighted, description: [before, after] }) =>
    [title, fact, before, highlighted, after].filter(Boolean).join(' | '),
  );

it('sets a home against the averages of its area', () => {
  expect(read(home, averages, '8000 Aarhus C')).toEqual([
    'Udbudspris pr. m² | 43.400 kr./m² | Udbudspris pr. m² er | 8,5% | højere end gns. m² salgspris',
    'Udbudspris | 2.000.000 kr. | Udbudssprisen er | 12,3% | lavere end gns. salgspris',
    'Prisafslag | -% | Gns. prisafslag for ejerlejlighed er | 3,2%',
    'Dage til salg | 1.012 dage | Den gns. salgstid i 8000 Aarhus C er | 48 dage.',
  ]);
});

it.each([
  [-4, '-4%'],
  [3, '-%'],
])('says of a price that changed by %d percent: %s reduction', (priceChangePercentage, fact) => {
  const cards = marketCards({ ...home, priceChangePercentage }, averages, '');
  expect(cards.find(({ title }) => title === 'Prisafslag')?.fact).toBe(fact);
});

it('leaves out what there is nothing to tell of', () => {
  expect(read(home, {}, '')).toEqual([]);
  expect(read({ ...home, priceCash: undefined }, { avgSoldPrice: 1 }, '')).toEqual([]);
  expect(read(home, { avgSoldPrice: home.priceCash }, '')).toEqual([]);
});
