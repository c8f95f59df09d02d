/*
 * Lays out a labelled block with a heading and a `PagingCarousel` that shows each home in a
 * bordered frame. The caller draws the card itself through `renderCard`, and is told the size that
 * is left for it. Widths are worked out from the outside in: container, page, then card.
 */
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDimensions } from '@/platform/device/use-dimensions';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { PagingCarousel } from '@/ui/ui-molecules/paging-carousel/paging-carousel';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { FONT_SCALE, TYPE } from '@/ui-assets/type';

type CardPagesProps<Home> = {
  homes: readonly Home[];
  keyOf: (home: Home) => string;
  label: string;
  style?: StyleProp<ViewStyle>;
  /** That of the window unless given. */
  containerWidth?: number;
  renderCard: (home: Home, size: { width: number; imageHeight: number }) => ReactElement;
};

/**
 * Does not grow with the text, unlike `HEIGHT`, which is 420 at a font scale of 1 and 420 + 210 *
 * 0.5 = 525 at 1.5.
 */
const PICTURES_HEIGHT = 212;
/** The longest texts fit in, also the largest, which take the button for the loan below the price. */
const HEIGHT = 420 + 210 * (FONT_SCALE - 1);

/** Large cards, one at a time. */
export function CardPages<Home>({
  homes,
  keyOf,
  label,
  style,
  containerWidth,
  renderCard,
}: CardPagesProps<Home>) {
  const windowWidth = useDimensions('window').width;
  // Takes off the block's own side padding. The frame's padding goes off again for the card, which
  // thus gets the container's width less four times `SPACING.lg`. Change these sums together with
  // the paddings in `styles`.
  const pageWidth = (containerWidth ?? windowWidth) - 2 * SPACING.lg;
  return (
    <View role="group" aria-label={label} style={[styles.block, style]}>
      <Heading level={2} style={styles.label}>
        {label}
      </Heading>
      <PagingCarousel
        items={homes}
        keyOf={keyOf}
        width={pageWidth}
        height={HEIGHT}
        renderPage={(home) => (
          <View style={styles.frame}>
            {renderCard(home, { width: pageWidth - 2 * SPACING.lg, imageHeight: PICTURES_HEIGHT })}
          </View>
        )}
      />
    </View>
  );
}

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
