/*
 * Lays out one large picture beside a column of two small ones, with an optional text over the
 * lower one. The caller sets the total height and the width of the large picture, and the column
 * takes the width that is left.
 */
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '@/platform/picture/picture';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { colors } from '../../tokens/colors';

type PictureMosaicProps = {
  /**
   * Exactly three pictures, in the order they are placed.
   */
  pictures: readonly [large: string | number, upper: string | number, lower: string | number];
  height: number;
  /** Of the large picture. */
  largeWidth: DimensionValue;
  /** Stands over the last picture. */
  text?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * Used both between the columns and between the small pictures, and also in the sum for their
 * height.
 */
const GAP = 2;

/** One large picture and two small ones. */
export function PictureMosaic({
  pictures: [large, upper, lower],
  height,
  largeWidth,
  text,
  style,
}: PictureMosaicProps) {
  // Each small picture gives up half the gap, so the column is exactly as high as the large one:
  // at 140 they are 70 - 1 = 69 each, and 69 + 2 + 69 = 140.
  const small = { width: '100%', height: height / 2 - GAP / 2 } as const;
  return (
    <View style={[styles.row, { height }, style]}>
      <Picture source={large} alt="" style={{ width: largeWidth, height }} />
      <View style={styles.column}>
        <Picture source={upper} alt="" style={small} />
        <View>
          <Picture source={lower} alt="" style={small} />
          <View style={styles.shade}>
            <MobileUiText bold color={colors.white}>
              {text}
            </MobileUiText>
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * `overflow: 'hidden'` makes rounded corners from the caller's `style` cut the pictures too.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, overflow: 'hidden', backgroundColor: colors.grays[50] },
  column: { flex: 1, gap: GAP },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});
