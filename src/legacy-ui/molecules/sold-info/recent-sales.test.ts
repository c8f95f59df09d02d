/*
 * Checks which sales are listed, and in what order.
 */
import { createAddress } from '@/domain/domain-addresses/create-address';
import { offMarket } from '@/domain/samples/off-market';
import { recentSales } from './recent-sales';

/**
 * Without a date the home has no registrations at all.
 */
const sold = (addressID: string, date?: string, amount?: number) =>
  createAddress({ ...offMarket, addressID, registrations: date ? [{ date, amount }] : [] });

it('lists the sales of the last years, the newest first', () => {
  const addresses = [
    sold('too early', '2021-12-31', 1),
    sold('first', '2022-01-01', 2),
    sold('never'),
    sold('shown', '2024-05-01', 3),
    sold('last', '2023-08-15'),
  ];
  // With 2024 the limit is the year 2022: its first day counts, the day before doesn't. A missing
  // amount becomes 0.
  const sales = recentSales(addresses, 'shown', 2024);
  expect(sales.map(({ address, amount }) => [address.addressID, amount])).toEqual([
    ['last', 0],
    ['first', 2],
  ]);
});
