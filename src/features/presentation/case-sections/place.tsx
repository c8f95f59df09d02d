import { useNavigation } from '@react-navigation/native';
import { AddressPresentationCard } from '@/ui/ui-organisms/address-presentation-card/address-presentation-card';
import { PageSection } from '../home-page/page-section';
import type { CaseSectionProps } from './case-section-props';

type PlaceProps = Pick<CaseSectionProps, 'home'> & { isRental?: boolean };

/** What kind of home it is, and where. */
export function Place({ home, isRental }: PlaceProps) {
  const { navigate } = useNavigation();
  const { caseID, address, addressType, secondaryAddressType } = home;
  return (
    <PageSection continues>
      <AddressPresentationCard
        address={address}
        type={addressType}
        secondaryType={secondaryAddressType}
        isRental={isRental}
        onPress={() => navigate('presentation-map', { caseID })}
      />
    </PageSection>
  );
}
