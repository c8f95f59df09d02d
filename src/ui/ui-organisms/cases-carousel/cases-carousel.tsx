import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { MobileSearchScope } from '@/domain/search/search-filters';
import { useDimensions } from '@/platform/device/use-dimensions';
import { Text } from '@/ui/ui-atoms/text/text';
import { CaseListCard } from '@/ui/ui-molecules/case-list-card/case-list-card';
import { PagingCarousel } from '@/ui/ui-molecules/paging-carousel/paging-carousel';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { FONT_SCALE, TYPE } from '@/ui-assets/type';

type CasesCarouselProps = {
  cases: readonly CaseModel[];
  label: string;
  style?: StyleProp<ViewStyle>;
  scope?: MobileSearchScope;
  /** That of the window unless given. */
  containerWidth?: number;
  isFavorite: (home: CaseModel) => boolean;
  onPressCard: (caseID: string) => void;
  onToggleFavorite: (home: CaseModel) => void;
  /** Without it no card offers to calculate. */
  onCalcMortgage?: (home: CaseModel) => void;
};

const HEIGHT = 420;
const TEXTS_HEIGHT = 150;
/** Fills the page above the longest texts. */
const PICTURES_HEIGHT = 362 - TEXTS_HEIGHT * FONT_SCALE;
const caseKey = ({ caseID }: CaseModel) => caseID;

/** Large cards of homes, one at a time. */
export function CasesCarousel({
  cases,
  label,
  style,
  scope,
  containerWidth,
  isFavorite,
  onPressCard,
  onToggleFavorite,
  onCalcMortgage,
}: CasesCarouselProps) {
  const windowWidth = useDimensions('window').width;
  const pageWidth = (containerWidth ?? windowWidth) - 2 * SPACING.lg;
  return (
    <View role="group" aria-label={label} style={[styles.block, style]}>
      <Text role="heading" aria-level={2} style={styles.label}>
        {label}
      </Text>
      <PagingCarousel
        items={cases}
        keyOf={caseKey}
        width={pageWidth}
        height={HEIGHT}
        renderPage={(home) => (
          <CarouselCard
            home={home}
            scope={scope}
            width={pageWidth - 2 * SPACING.lg}
            isFavorite={isFavorite(home)}
            onPressCard={onPressCard}
            onToggleFavorite={onToggleFavorite}
            onCalcMortgage={onCalcMortgage}
          />
        )}
      />
    </View>
  );
}

export default CasesCarousel;

type CarouselCardProps = Pick<
  CasesCarouselProps,
  'scope' | 'onPressCard' | 'onToggleFavorite' | 'onCalcMortgage'
> & { home: CaseModel; width: number; isFavorite: boolean };

/** Stays as it is while its neighbours change. */
const CarouselCard = memo(function CarouselCard({
  home,
  onPressCard,
  onToggleFavorite,
  onCalcMortgage,
  ...card
}: CarouselCardProps) {
  return (
    <View style={styles.frame}>
      <CaseListCard
        {...card}
        withDescription
        caseEntity={home}
        imageVariant="multiple"
        imageHeight={PICTURES_HEIGHT}
        onPress={onPressCard}
        onToggleFavorite={() => onToggleFavorite(home)}
        onCalcMortgage={onCalcMortgage && (() => onCalcMortgage(home))}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  block: {
    paddingVertical: SPACING.xl,
    paddingHorizontal: SPACING.lg,
    backgroundColor: COLORS.bg.tag,
  },
  label: { ...TYPE.title, marginBottom: SPACING.lg, fontWeight: 'bold', color: COLORS.content.primary },
  frame: {
    flex: 1,
    padding: SPACING.lg,
    borderWidth: 1,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.large,
    backgroundColor: COLORS.white,
  },
});
