import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { useDimensions } from '@/platform/device/use-dimensions';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { PagingCarousel } from '@/ui/ui-molecules/paging-carousel/paging-carousel';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { FONT_SCALE, TYPE } from '@/ui-assets/type';

type ListCardCarouselProps<Item> = {
  label: string;
  data: readonly Item[];
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item, cardWidth: number) => ReactElement;
  onPressSeeAll?: () => void;
};

const WIDTH_ON_TABLET = 375;
/** Below the picture stand lines of text, which are higher for those who read large letters. */
const MORE_FOR_TEXTS = 112 * (FONT_SCALE - 1);
const PARALLAX = { scale: 0.9, offset: 25 };

/** Any cards, one in front and its neighbours behind it, with a way to the whole list. */
export function ListCardCarousel<Item>({
  label,
  data,
  backgroundColor = COLORS.bg.tag,
  style,
  keyExtractor,
  renderItem,
  onPressSeeAll,
}: ListCardCarouselProps<Item>) {
  const windowWidth = useDimensions('window').width;
  const cardWidth = (isTablet ? WIDTH_ON_TABLET : windowWidth) - 2 * SPACING.sm;
  return (
    <View role="group" aria-label={label} style={[styles.block, { backgroundColor }, style]}>
      <View style={styles.header}>
        <Heading level={2} style={styles.label}>
          {label}
        </Heading>
        <PressArea aria-label={`Se alle: ${label}`} reach={12} onPress={onPressSeeAll}>
          <Text style={styles.seeAll}>Se alle</Text>
        </PressArea>
      </View>
      <View style={styles.carousel}>
        <PagingCarousel
          items={data}
          keyOf={keyExtractor}
          width={cardWidth}
          height={cardWidth * 0.75 + MORE_FOR_TEXTS}
          parallax={PARALLAX}
          renderPage={(item) => renderItem(item, cardWidth)}
        />
      </View>
    </View>
  );
}

export default ListCardCarousel;

const styles = StyleSheet.create({
  block: { paddingVertical: SPACING.xl },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACING.md,
    paddingHorizontal: SPACING.lg,
    paddingBottom: SPACING.lg,
  },
  label: { ...TYPE.headline, flexShrink: 1, fontWeight: 'bold', color: COLORS.content.primary },
  seeAll: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  carousel: { paddingHorizontal: SPACING.sm },
});
