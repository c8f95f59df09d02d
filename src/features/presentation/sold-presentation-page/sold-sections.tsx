import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { createObliquePhotoUrls } from '@/foundation/mobile-utils/create-oblique-photo-urls';
import { getRegistrationPrices } from '@/foundation/mobile-utils/get-registration-prices';
import { AddressAttributesList } from '@/ui/ui-molecules/address-attributes-list/address-attributes-list';
import { AddressLatestRegistrationPrice } from '@/ui/ui-molecules/address-latest-registration-price/address-latest-registration-price';
import { AddressObliquePhotos } from '@/ui/ui-organisms/address-oblique-photos/address-oblique-photos';
import { AddressPresentationCard } from '@/ui/ui-organisms/address-presentation-card/address-presentation-card';
import { SPACING } from '@/ui-assets/spacing';
import { AddressPriceHistory } from '../address-sections/price-history';
import { AddressSchoolsNearby } from '../address-sections/schools-nearby';
import { AddressSoldNearby } from '../address-sections/sold-nearby';
import { AddressValuation } from '../address-sections/valuation';
import { PageSection } from '../home-page/page-section';
import type { PageSectionEntry } from '../home-page/page-sections';
import { PROMOTIONS_ROOM, PresentationPromotions } from '../mobile-promotions/presentation-promotions';
import { soldAttributes } from './sold-attributes';

type SoldSectionProps = {
  /** Until its own record has come, it holds what a list knew of it. */
  address: AddressModel;
  loadedAddress?: AddressModel;
  onPressAddress: (addressID: string) => void;
};

/** The page from top to bottom. */
export const SOLD_SECTIONS: readonly PageSectionEntry<SoldSectionProps>[] = [
  { name: 'photos', Section: Photos },
  { name: 'details', Section: Details },
  { name: 'place', Section: Place },
  { name: 'sponsored-content', Section: PresentationPromotions, room: PROMOTIONS_ROOM },
  { name: 'price-history', Section: AddressPriceHistory, room: 420 },
  { name: 'sold-nearby', Section: AddressSoldNearby, room: 550 },
  { name: 'schools-nearby', Section: AddressSchoolsNearby, room: 560 },
];

function Photos({ address: { addressID } }: SoldSectionProps) {
  const { navigate } = useNavigation();
  return (
    <AddressObliquePhotos
      imageUrls={createObliquePhotoUrls(addressID)}
      onPress={(firstPicture) => navigate('presentation-sold-gallery', { addressID, firstPicture })}
    />
  );
}

function Details({ address, loadedAddress }: SoldSectionProps) {
  return (
    <PageSection continues>
      <View style={styles.details}>
        <AddressValuation variant="hero" addressType={address.addressType} address={loadedAddress} />
        <AddressAttributesList attributes={soldAttributes(address)} />
        <AddressLatestRegistrationPrice {...getRegistrationPrices(address.registrations)} />
      </View>
    </PageSection>
  );
}

function Place({ address }: SoldSectionProps) {
  const { navigate } = useNavigation();
  return (
    <PageSection continues>
      <AddressPresentationCard
        address={address}
        type={address.addressType}
        secondaryType={address.case?.secondaryAddressType}
        onPress={() => navigate('presentation-map', { addressID: address.addressID })}
      />
    </PageSection>
  );
}

const styles = StyleSheet.create({ details: { gap: SPACING.md } });
