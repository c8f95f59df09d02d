import { StyleSheet, View } from 'react-native';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { Text } from '@/ui/ui-atoms/text/text';
import { AddressAttributesList } from '@/ui/ui-molecules/address-attributes-list/address-attributes-list';
import { CaseRentalInformation } from '@/ui/ui-molecules/case-rental-information/case-rental-information';
import { RealtorPresentation } from '@/ui/ui-molecules/realtor-presentation/realtor-presentation';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { PageSection } from '../home-page/page-section';
import type { PageSectionEntry } from '../home-page/page-sections';
import { PROMOTIONS_ROOM } from '../mobile-promotions/presentation-promotions';
import { Description } from '../presentation-on-market-screen/sections/description';
import { Pictures } from '../presentation-on-market-screen/sections/pictures';
import { Place } from '../presentation-on-market-screen/sections/place';
import { SchoolsNearby } from '../presentation-on-market-screen/sections/schools-nearby';
import type { SectionProps } from '../presentation-on-market-screen/sections/section';
import { SponsoredContent } from '../presentation-on-market-screen/sections/sponsored-content';
import { TravelTimes } from '../presentation-on-market-screen/sections/travel-times';
import { rentalAttributes } from './rental-attributes';

type RentalSectionProps = Omit<SectionProps, 'onCalculateMortgage'>;

/** The page from top to bottom. */
export const RENTAL_SECTIONS: readonly PageSectionEntry<RentalSectionProps>[] = [
  { name: 'pictures', Section: Pictures },
  { name: 'details', Section: Details },
  { name: 'place', Section: (props) => <Place {...props} isRental /> },
  { name: 'travel-times', Section: TravelTimes },
  { name: 'description', Section: Description },
  { name: 'sponsored-content', Section: SponsoredContent, room: PROMOTIONS_ROOM },
  { name: 'schools-nearby', Section: SchoolsNearby, room: 560 },
  { name: 'realtor', Section: Realtor },
];

function Details({ home }: RentalSectionProps) {
  const { monthlyExpense, priceCash, rental } = home;
  return (
    <PageSection continues>
      <View style={styles.details}>
        <Text style={styles.rent}>{formatKroner(monthlyExpense || undefined, 'kr./md')}</Text>
        <AddressAttributesList attributes={rentalAttributes(home, !isTablet)} />
        <CaseRentalInformation
          deposit={priceCash}
          availableFrom={rental?.from}
          maxRentalMonth={rental?.maxRentalMonth}
        />
      </View>
    </PageSection>
  );
}

function Realtor({ home: { realtor } }: RentalSectionProps) {
  if (!realtor) return null;
  return (
    <PageSection>
      <RealtorPresentation realtor={realtor} scope="rent" />
    </PageSection>
  );
}

const styles = StyleSheet.create({
  details: { gap: SPACING.md },
  rent: { ...TYPE.headline, fontWeight: 'bold', color: COLORS.content.primary },
});
