/*
 * Draws a red "Solgt" mark, placed absolutely against the left edge of its parent.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '../../tokens/colors';
import { MobileUiText } from '../mobile-ui-text/mobile-ui-text';

/**
 * Each type is also a key in the styles, so a new one needs an entry there. Small sits 8 from the
 * top and big 20 from the bottom.
 */
export type SoldBlockProps = { type?: 'small' | 'big' };

/** Lies over the left edge of a picture. */
export function SoldBlock({ type = 'small' }: SoldBlockProps) {
  return (
    <View style={[styles.block, styles[type]]}>
      <MobileUiText type={type === 'big' ? 'large' : 'small'} bold color={colors.white}>
        Solgt
      </MobileUiText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { position: 'absolute', left: 0, backgroundColor: colors.red },
  small: { top: 8, paddingHorizontal: 10, paddingVertical: 4 },
  big: { bottom: 20, paddingHorizontal: 18, paddingVertical: 10 },
});
