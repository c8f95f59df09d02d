import { useNavigation } from '@react-navigation/native';
import { hasScreen } from '@/foundation/screens-to-come';
import { AddressPresentationCard } from '@/ui/ui-organisms/address-presentation-card/address-presentation-card';
import { PageSection } from '../../home-page/page-section';
import type { SectionProps } from './section';

export function Place({ home }: SectionProps) {
  const { navigate } = useNavigation();
  const { caseID, address, addressType, secondaryAddressType } = home;
  return (
    <PageSection continues>
      <AddressPresentationCard
        address={address}
        type={addressType}
        secondaryType={secondaryAddressType}
        onPress={hasScreen('presentation-map') ? () => navigate('presentation-map', { caseID }) : undefined}
      />
    </PageSection>
  );
}
