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
import type { CaseSectionProps } from '../case-sections/case-section-props';
import { Description } from '../case-sections/description';
import { Pictures } from '../case-sections/pictures';
import { Place } from '../case-sections/place';
import { SchoolsNearby } from '../case-sections/schools-nearby';
import { SponsoredContent } from '../case-sections/sponsored-content';
import { TravelTimes } from '../case-sections/travel-times';
import { PageSection } from '../home-page/page-section';
import type { PageSectionEntry } from '../home-page/page-sections';
import { PROMOTIONS_ROOM } from '../mobile-promotions/presentation-promotions';
import { rentalAttributes } from './rental-attributes';

/** The page from top to bottom. */
export const RENTAL_SECTIONS: readonly PageSectionEntry<CaseSectionProps>[] = [
  { name: 'pictures', Section: Pictures },
  { name: 'details', Section: Details },
  { name: 'place', Section: (props) => <Place {...props} isRental /> },
  { name: 'travel-times', Section: TravelTimes },
  { name: 'description', Section: Description },
  { name: 'sponsored-content', Section: SponsoredContent, room: PROMOTIONS_ROOM },
  { name: 'schools-nearby', Section: SchoolsNearby, room: 560 },
  { name: 'realtor', Section: Realtor },
];

function Details({ home }: CaseSectionProps) {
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

function Realtor({ home: { realtor } }: CaseSectionProps) {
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
