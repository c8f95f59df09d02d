import { useEffect } from 'react';
import { addressesQuery } from '@/data-access/addresses/addresses-query';
import { addressesService } from '@/data-access/addresses/addresses-service';
import { addressesStore } from '@/data-access/addresses/addresses-store';
import { useObservable } from '@/state/use-observable';
import { useKeepRoom } from '@/ui/ui-organisms/in-view-port/near-view-port';
import { AddressPriceHistory } from '../../address-sections/price-history';
import { useCaseAddress } from '../../home-page/use-case-address';
import type { SectionProps } from './section-props';

/** What the home has cost before. Only the record of its address tells. */
export function PriceHistory({ home }: SectionProps) {
  const address = useCaseAddress(home);
  // The page asks for the address once it stands. Room that is given up before moves what lies below.
  const [isLoading] = useObservable(addressesQuery.isLoading$, true);
  useKeepRoom(!address && isLoading, !address && !isLoading);

  // The page asks for it first. This section begins anew when that has failed.
  const slug = home.address?.slug;
  useEffect(() => {
    if (slug && !addressesQuery.hasEntity(slug) && !addressesStore.value.isLoading)
      addressesService.load({ slug });
  }, [slug]);

  return address && <AddressPriceHistory address={address} />;
}
