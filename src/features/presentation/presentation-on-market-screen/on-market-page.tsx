import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { formatAddressMultiLine } from '@/domain/shared-formatters/format-address';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { Text } from '@/ui/ui-atoms/text/text';
import { AddressPresentationHeader } from '@/ui/ui-molecules/address-presentation-header/address-presentation-header';
import { ReferralBar } from '@/ui/ui-molecules/referral-bar/referral-bar';
import {
  SWIPEABLE_IMAGE_HEIGHT_MOBILE,
  SWIPEABLE_IMAGE_HEIGHT_TABLET,
} from '@/ui/ui-molecules/swipeable-images/swipeable-images';
import { AnimatedHeaderPage } from '@/ui/ui-organisms/animated-header-page/animated-header-page';
import { InViewPort } from '@/ui/ui-organisms/in-view-port/in-view-port';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import type { SectionProps } from './sections/section';
import { SECTIONS } from './sections/sections';

type OnMarketPageProps = SectionProps & {
  isFavorite: boolean;
  onClose: () => void;
  onShare: () => void;
  onToggleFavorite: () => void;
  onSeeSection: (name: string) => void;
};

const PICTURE_HEIGHT = isTablet ? SWIPEABLE_IMAGE_HEIGHT_TABLET : SWIPEABLE_IMAGE_HEIGHT_MOBILE;
const SOLID_HEADER_HEIGHT = 92;

/** A home for sale, under a header that turns solid where the pictures end. */
export function OnMarketPage({
  isFavorite,
  onClose,
  onShare,
  onToggleFavorite,
  onSeeSection,
  ...sectionProps
}: OnMarketPageProps) {
  const { home, onExitToRealtor } = sectionProps;
  const [isHeaderTransparent, setIsHeaderTransparent] = useState(true);
  const { bottom } = useSafeAreaInsets();
  const branch = home.realtor?.realtorBranch;
  return (
    <View style={styles.screen}>
      <AnimatedHeaderPage
        transparent
        scrollOffset={PICTURE_HEIGHT - SOLID_HEADER_HEIGHT}
        onTransparencyChange={setIsHeaderTransparent}
        content={
          <AddressPresentationHeader
            isFavorite={isFavorite}
            onBack={onClose}
            onShare={onShare}
            onToggleFavorite={onToggleFavorite}
          >
            {!isHeaderTransparent && <PriceAndAddress home={home} />}
          </AddressPresentationHeader>
        }
      >
        {SECTIONS.map(({ name, Section, seenAs }) =>
          seenAs ? (
            <InViewPort key={name} onChange={() => onSeeSection(seenAs)}>
              <Section {...sectionProps} />
            </InViewPort>
          ) : (
            <Section key={name} {...sectionProps} />
          ),
        )}
        <View style={styles.end} />
      </AnimatedHeaderPage>
      <View style={{ paddingBottom: bottom }}>
        <ReferralBar
          logoUri={branch?.logo?.imageSources[0]?.url}
          realtorName={branch?.name}
          onSeeAtRealtor={() => onExitToRealtor('se hos mægler')}
        />
      </View>
    </View>
  );
}

function PriceAndAddress({ home: { priceCash, address } }: { home: CaseModel }) {
  return (
    <View style={styles.middle}>
      <View style={styles.balance} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.price}>
          {priceCash ? formatNumber(priceCash) : '-'} kr.
        </Text>
        <Text numberOfLines={1} style={styles.address}>
          {formatAddressMultiLine(address)[0]}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  end: { height: SPACING.xl },
  middle: { flexDirection: 'row', justifyContent: 'center' },
  // The header has one more button at its end. This keeps short texts in the middle, and makes room for long ones.
  balance: { width: 48, flexShrink: 1000 },
  texts: { flexShrink: 1, alignItems: 'center' },
  price: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  address: { ...TYPE.small, color: COLORS.content.secondary },
});
