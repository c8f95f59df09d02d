/*
 * Checks what the address, case and realtor factories make of the samples: which sample a build
 * takes, what transient parameters add, and that one build can't alter the next. Expected ids come
 * from the samples themselves. Counts, labels and dates are typed in, so a change to a sample may
 * have to be repeated here.
 */
import { AddressFactory } from '@/domain/domain-addresses/address-factory';
import { CaseFactory } from '@/domain/domain-cases/case-factory';
import { RealtorFactory } from '@/domain/domain-realtors/realtor-factory';
import { sampleAddresses } from './addresses';

const ids = Object.values(sampleAddresses).map(({ addressID }) => addressID);

describe('sample addresses', () => {
  it('come in turn, each as often as the others', () => {
    // The sequence is shared by all builds of this factory, so earlier ones would shift the order.
    AddressFactory.rewindSequence();
    const built = AddressFactory.buildList(10).map(({ addressID }) => addressID);
    const [first = '', ...others] = ids;
    // Counting starts at 1, so the second sample comes first and onMarket closes each round of
    // five; ten builds make two rounds.
    expect(built).toEqual([...others, first, ...others, first]);
  });

  it.each([
    ['foreclosure', 0, undefined],
    ['offMarket', 0, undefined],
    ['rental', 1, 'condo'],
    ['onMarketMultipleCases', 2, 'condo'],
  ] as const)('show %s with %d cases', (type, count, selected) => {
    const address = AddressFactory.build({}, { transient: { type } });
    expect(address.addressID).toBe(sampleAddresses[type].addressID);
    expect(address.cases).toHaveLength(count);
    expect(address.case?.addressType).toBe(selected);
    expect(address.events).toEqual([]);
  });

  it('are found by their id', () => {
    const { addressID } = sampleAddresses.offMarket;
    // No other sample has registrations, so a wrong pick fails here.
    expect(AddressFactory.build({ addressID }).registrations).toHaveLength(2);
  });

  it('tell their history on request, newest event first', () => {
    const { events } = AddressFactory.build({}, { transient: { hasTimeline: true } });
    // Events of one date keep their order in the sample: renovated stands before closed there,
    // auction before other. The sign of the difference picks the label, -50,000 giving Prisfald.
    expect(events?.map(({ at, label }) => `${at.slice(0, 10)} ${label}`)).toEqual([
      '2022-02-17 Familiehandel',
      '2021-12-17 Fri handel',
      '2021-12-10 Prisstigning',
      '2021-09-17 Auktion',
      '2021-09-17 Øvrigt',
      '2020-12-01 Ombygningsår',
      '2020-12-01 Af markedet',
      '2020-11-11 Prisfald',
      '2020-10-01 På markedet',
      '2010-12-01 Byggeår',
    ]);
  });
});

describe('the sample case', () => {
  it('differs only in what is asked for', () => {
    const usual = CaseFactory.build();
    expect(usual).toMatchObject({ energyLabel: 'C', isNew: false, nextOpenHouse: { duration: 180 } });
    expect(CaseFactory.build({ label: 'for_sale_again' })).toEqual({ ...usual, label: 'for_sale_again' });
    expect(CaseFactory.build({ isNew: true }, { transient: { withOpenHouse: true } })).toMatchObject({
      isNew: true,
      nextOpenHouse: { duration: 120 },
    });
  });

  it('is untouched by changes to a built one', () => {
    // The address is nested, so a build that shared it would leave Nygade in the sample.
    CaseFactory.build({ address: { roadName: 'Nygade' } });
    expect(CaseFactory.build().address?.roadName).toBe('Åbrinken');
  });
});

it('gives the sample realtor statistics on request', () => {
  expect(RealtorFactory.build().stats).toBeUndefined();
  const { stats } = RealtorFactory.build({}, { transient: { withStats: true } });
  expect([...(stats?.open?.municipality ?? [])].map(({ amount }) => amount)).toEqual([2, 1]);
  expect([...(stats?.sold?.all ?? [])]).toHaveLength(1);
});
