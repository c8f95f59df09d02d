import { addressesQuery } from '@/data-access/addresses/addresses-query';
import { useObservable } from '@/state/use-observable';
import { useKeepRoom } from '@/ui/ui-organisms/in-view-port/near-view-port';
import { AddressPriceHistory } from '../../address-sections/price-history';
import { useCaseAddress } from '../use-case-address';
import type { SectionProps } from './section';

/** What the home has cost before. Only the record of its address tells. */
export function PriceHistory({ home }: SectionProps) {
  const address = useCaseAddress(home);
  const [isLoading] = useObservable(addressesQuery.isLoading$, true);
  useKeepRoom(!address && isLoading);
  return address && <AddressPriceHistory address={address} />;
}
