import { useMemo } from 'react';
import { type AddressModel, createAddress } from '@/domain/domain-addresses/create-address';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { useCaseAddress } from './use-case-address';

/** All that is known of a home's address: its own record, and until that has come, what the home tells. */
export function useHomeAddress(home: CaseModel): AddressModel | undefined {
  const loaded = useCaseAddress(home);
  return useMemo(() => {
    const known = loaded ?? (home.address && createAddress(home.address));
    return (
      known && {
        ...known,
        addressType: known.addressType ?? home.addressType,
        coordinates: known.coordinates ?? home.coordinates,
        // Of several realtors, the page shows the offer of one.
        case: home,
      }
    );
  }, [loaded, home]);
}
