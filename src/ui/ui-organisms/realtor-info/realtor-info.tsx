import { View } from 'react-native';
import type { Realtor } from '@/api-client/records/realtor';
import { MobileUiText } from '@/ui/mobile-ui/mobile-ui-text/mobile-ui-text';

/** Who sells a home, and where to find them. */
export function RealtorInfo({ realtor }: { realtor?: Realtor }) {
  if (!realtor) return null;
  const { roadName, houseNumber, cityName } = realtor.contactInformation ?? {};
  return (
    <View>
      <View accessible role="heading" aria-level={2}>
        <MobileUiText bold type="large">
          Mæglerinfo
        </MobileUiText>
      </View>
      <MobileUiText type="large">{realtor.name}</MobileUiText>
      {!!roadName && !!houseNumber && (
        <MobileUiText type="large">
          {roadName} {houseNumber}
        </MobileUiText>
      )}
      <MobileUiText type="large">{cityName}</MobileUiText>
    </View>
  );
}
