import { type DimensionValue, StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/picture/picture';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { colors } from '../../tokens/colors';

type PictureMosaicProps = {
  pictures: readonly [large: string | number, upper: string | number, lower: string | number];
  height: number;
  /** Of the large picture. */
  largeWidth: DimensionValue;
  /** Stands over the last picture. */
  text?: string;
};

const GAP = 2;

/** One large picture and two small ones. */
export function PictureMosaic({
  pictures: [large, upper, lower],
  height,
  largeWidth,
  text,
}: PictureMosaicProps) {
  const small = { width: '100%', height: height / 2 - GAP / 2 } as const;
  return (
    <View style={[styles.row, { height }]}>
      <Picture source={large} alt="" style={{ width: largeWidth, height }} />
      <View style={styles.column}>
        <Picture source={upper} alt="" style={small} />
        <View style={styles.last}>
          <Picture source={lower} alt="" style={[small, styles.dimmed]} />
          {text && (
            <View style={styles.text}>
              <MobileUiText bold color={colors.white}>
                {text}
              </MobileUiText>
            </View>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP },
  column: { flex: 1, gap: GAP },
  last: { backgroundColor: colors.black },
  dimmed: { opacity: 0.7 },
  text: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
