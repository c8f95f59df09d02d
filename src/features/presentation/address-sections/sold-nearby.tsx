import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { catchError, defaultIfEmpty, of } from 'rxjs';
import { addressesService } from '@/data-access/addresses/addresses-service';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { useObservable } from '@/state/use-observable';
import { SoldNearbySection } from '@/ui/ui-molecules/sold-nearby-section/sold-nearby-section';
import { useKeepRoom } from '@/ui/ui-organisms/in-view-port/near-view-port';
import { PageSection } from '../home-page/page-section';

type AddressSoldNearbyProps = {
  address: AddressModel;
  /** Takes the place of opening the page of the pressed address. */
  onPressAddress?: (addressID: string) => void;
};

/** What homes around an address were sold for. */
export function AddressSoldNearby({ address, onPressAddress }: AddressSoldNearbyProps) {
  const { navigate } = useNavigation();
  const nearby = useAddressesNearby(address);
  useKeepRoom(nearby === undefined, nearby === null);

  if (!nearby) return null;
  const open = (addressID: string) => navigate('PresentationSoldAddress', { addressID });
  return (
    <PageSection>
      <SoldNearbySection addresses={nearby} onPressAddress={onPressAddress ?? open} />
    </PageSection>
  );
}

/** Absent while they are on their way, and null when they did not come. */
function useAddressesNearby({ addressID, addressType, coordinates }: AddressModel) {
  const { lat, lon } = coordinates ?? {};
  const nearby$ = useMemo(() => {
    const place = { addressID, addressType, coordinates: lat && lon ? { lat, lon } : undefined };
    return addressesService.fetchAddressesNearby(place, 'sold').pipe(
      defaultIfEmpty([]),
      catchError((error) => {
        console.error('Failed to fetch the homes sold nearby due to:', error);
        return of(null);
      }),
    );
  }, [addressID, addressType, lat, lon]);
  const [nearby] = useObservable(nearby$);
  return nearby;
}
