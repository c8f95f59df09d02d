import { useCallback, useEffect, useMemo, useState } from 'react';
import { EMPTY, switchMap, take } from 'rxjs';
import { addressesQuery } from '@/data-access/addresses/addresses-query';
import { addressesService } from '@/data-access/addresses/addresses-service';
import { isGone } from '@/data-access/utils/is-gone';
import { useStored } from '@/state/use-stored';
import { findListedAddress } from './find-listed-address';
import { useWhenSeen } from './use-when-seen';

/**
 * The address of the page, and until its own record is there, what a list has told of it. One that was told of lately
 * is not asked for again.
 */
export function useShownAddress(addressID: string) {
  const loaded = useStored(addressesQuery.selectByAddressID(addressID));
  const error = useStored(addressesQuery.error$);
  const [failedID, setFailedID] = useState<string>();
  const hasFailed = failedID === addressID;
  const listed = useMemo(() => findListedAddress(addressID), [addressID]);
  const askAgain = useCallback(() => setFailedID(undefined), []);
  useWhenSeen(askAgain);

  useEffect(() => {
    if (hasFailed) return;
    const loading = addressesQuery
      .selectByAddressID(addressID)
      .pipe(
        take(1),
        switchMap((held) =>
          held && addressesService.isUpToDate(held.slug)
            ? EMPTY
            : addressesService.fetchAddressByAddressID(addressID),
        ),
      )
      .subscribe((found) => {
        if (found) addressesService.takeOver(found);
        else setFailedID(addressID);
      });
    return () => loading.unsubscribe();
  }, [addressID, hasFailed]);

  return {
    loadedAddress: loaded,
    shownAddress: loaded ?? (hasFailed ? undefined : listed),
    isLoading: !hasFailed,
    /** Loads an address whose record did not come; absent where the backend says that there is none. */
    tryAgain: isGone(error?.cause) ? undefined : askAgain,
  };
}
