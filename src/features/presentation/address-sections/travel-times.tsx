import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import type { TravelTypeEnum } from '@/domain/shared-constants/travel-types';
import { areTravelTimesMissing } from '@/domain/shared-utils/travel-times-by-place';
import { userConfigQuery } from '@/foundation/mobile-user-config/user-config-query';
import { userConfigService } from '@/foundation/mobile-user-config/user-config-service';
import { useStored } from '@/state/use-stored';
import { TravelTimes } from '@/ui/ui-organisms/travel-times/travel-times';
import { PageSection } from '../home-page/page-section';
import { poiQuery } from '../points-of-interest/poi-query';
import { poiService } from '../points-of-interest/poi-service';
import { AddPlaceModal } from './add-place-modal';

/**
 * How long it takes from an address to the places that matter to the user. After a few pages in a row nothing is
 * calculated until the user asks for it.
 */
export function TravelTimesSection({ address }: { address: AddressModel }) {
  const travelType = useStored(poiQuery.travelType$);
  const places = useStored(poiQuery.savedPOIs.pointsOfInterest$);
  const times = useStored(poiQuery.savedPOIs.selectTimes(address.addressID));
  const isAdding = useStored(poiQuery.isAdding$);
  const isLoading = useStored(poiQuery.loading$);
  const hasFailed = useStored(poiQuery.hasFailed$);
  const hasReachedLimit = useStored(userConfigQuery.travelTimes.hasReachedMaxCalculations$);
  const isMissingTimes = areTravelTimesMissing(places, times);
  useTravelTimesOf(address, !hasReachedLimit && isMissingTimes);

  const selectTravelType = (type: TravelTypeEnum) => {
    poiService.setTravelType(type);
    poiService.calcTravelTime();
  };
  return (
    <PageSection>
      <TravelTimes
        pointsOfInterest={places}
        timeResults={times}
        travelType={travelType}
        adding={isAdding}
        loading={isLoading}
        hasReachedCalculationsLimit={hasReachedLimit || hasFailed}
        onAdd={() => poiService.setModalOpen(true)}
        onDelete={(placeID) => poiService.deletePointOfInterest(placeID)}
        onSelectTravelType={selectTravelType}
        onCalculateTravelTime={() => {
          if (hasFailed) poiService.calcTravelTime();
          // Below the limit, they are calculated by themselves.
          else userConfigService.resetTravelTimesCalculationsCount();
        }}
      />
      <AddPlaceModal address={address} />
    </PageSection>
  );
}

/**
 * Also on coming back to the page: the way to travel or the places may have changed on another one. And when the
 * places come later than the page, as they do when a notification starts the app.
 */
function useTravelTimesOf({ addressID, coordinates }: AddressModel, isCalculated: boolean) {
  const navigation = useNavigation();
  const { lat, lon } = coordinates ?? {};

  useFocusEffect(
    useCallback(() => {
      if (!lat || !lon) return;
      poiService.setAddress({ addressID, coordinates: { lat, lon } });
      if (isCalculated) poiService.calcTravelTime();
    }, [addressID, lat, lon, isCalculated]),
  );

  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        poiService.resetTravelTimeCalculations(addressID);
        // A tapped message leads away from the open dialog, which would be there again on the next page.
        poiService.setModalOpen(false);
        userConfigService.incrementTravelTimesCalculationsCount();
      }),
    [navigation, addressID],
  );
}
