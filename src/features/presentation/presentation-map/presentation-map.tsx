import { useEffect, useState } from 'react';
import { publicValuationQuery } from '@/data-access/public-valuation/public-valuation-query';
import { publicValuationService } from '@/data-access/public-valuation/public-valuation-service';
import type { ScreenProps } from '@/foundation/routes';
import { useStored } from '@/state/use-stored';
import { MarkerPin } from '@/ui/ui-molecules/marker-pin/marker-pin';
import { Map as KitMap } from '@/ui/ui-organisms/map/map';
import { MapNote } from '@/ui/ui-organisms/map/map-note';
import { AbsentHome } from '../home-page/absent-home';
import { MapPage, type MapType } from '../home-page/map-page';
import { hasBranch, RealtorBar } from '../home-page/realtor-bar';
import { useShownAddress } from '../home-page/use-shown-address';
import { useShownCase } from '../home-page/use-shown-case';
import { useSeeAtRealtor } from '../presentation-hooks/use-see-at-realtor';
import { addressPin, casePin, type HomePin } from './home-pin';

/** Where a home is, whether it is offered by a realtor or not. */
export function PresentationMap({ route, navigation }: ScreenProps<'presentation-map'>) {
  const { caseID, addressID = '' } = route.params ?? {};
  return caseID ? (
    <CaseMap caseID={caseID} onClose={navigation.goBack} />
  ) : (
    <AddressMap addressID={addressID} onClose={navigation.goBack} />
  );
}

function CaseMap({ caseID, onClose }: { caseID: string; onClose: () => void }) {
  const { isLoading, shownCase: home, tryAgain } = useShownCase(caseID);
  const { handleSeeAtRealtor } = useSeeAtRealtor({ caseInstance: home });

  if (!home) return <AbsentHome isLoading={isLoading} onTryAgain={tryAgain} onClose={onClose} />;
  return (
    <HomeMap
      pin={casePin(home)}
      footer={
        hasBranch(home.realtor) && <RealtorBar realtor={home.realtor} onSeeAtRealtor={handleSeeAtRealtor} />
      }
      onClose={onClose}
    />
  );
}

function AddressMap({ addressID, onClose }: { addressID: string; onClose: () => void }) {
  const { loadedAddress, shownAddress: address, isLoading, tryAgain } = useShownAddress(addressID);
  const valuation = useStored(publicValuationQuery.selectEntity(addressID));
  useEffect(() => publicValuationService.load(loadedAddress), [loadedAddress]);

  if (!address) return <AbsentHome isLoading={isLoading} onTryAgain={tryAgain} onClose={onClose} />;
  return <HomeMap pin={addressPin(address, valuation)} onClose={onClose} />;
}

type HomeMapProps = { pin: HomePin; footer?: React.ReactNode; onClose: () => void };

const SPAN = { latitudeDelta: 0.001, longitudeDelta: 0.001 };
const WIDEST_DEGREES = 10;

function HomeMap({ pin: { ll, addressType, priceCash, isValuation }, ...page }: HomeMapProps) {
  const [mapType, setMapType] = useState<MapType>('standard');
  return (
    <MapPage
      {...page}
      // The map of sold homes has what was paid for it.
      notice={ll && isValuation && <MapNote text="Prisen er den offentlige vurdering" />}
      mapType={mapType}
      onToggleMapType={() => setMapType(mapType === 'standard' ? 'satellite' : 'standard')}
    >
      {/* Nobody may know where the home is: then it shows the whole country, without a pin. */}
      <KitMap mapType={mapType} initialRegion={ll && { ...ll, ...SPAN }} maxDelta={WIDEST_DEGREES}>
        {ll && <MarkerPin selected coordinate={ll} addressType={addressType} price={priceCash} />}
      </KitMap>
    </MapPage>
  );
}
