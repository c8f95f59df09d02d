import { addressesQuery } from '@/data-access/addresses/addresses-query';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { useStored } from '@/state/use-stored';

/** The full record of a home's own address. The active one may be that of a page below or above. */
export function useCaseAddress({ address }: Pick<CaseModel, 'address'>) {
  return useStored(addressesQuery.selectByAddressID(address?.addressID ?? ''));
}
