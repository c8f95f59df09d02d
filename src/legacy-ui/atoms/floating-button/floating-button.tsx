import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../../tokens/colors';
import { iconSizes, rounded, spacings } from '../../tokens/sizes';
import { MobileUiIcon } from '../mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../mobile-ui-text/mobile-ui-text';
import { Pressable } from '../pressable/pressable';

export type FloatingButtonProps = {
  title: string;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Hovers at the lower right, over the content. */
export function FloatingButton({ title, onPress, containerStyle }: FloatingButtonProps) {
  return (
    <View style={[styles.place, containerStyle]}>
      <Pressable style={styles.pill} contentStyle={styles.content} onPress={onPress}>
        <MobileUiIcon name="bell_filled" style={styles.bell} />
        <MobileUiText color={colors.black} textStyle={styles.title}>
          {title}
        </MobileUiText>
        <MobileUiIcon name="arrow_right" style={styles.arrow} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: spacings.Small, bottom: spacings.Small },
  pill: {
    paddingHorizontal: spacings.medium,
    paddingVertical: spacings.small,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: rounded.full,
    backgroundColor: colors.grayBackground,
  },
  content: { flexDirection: 'row', alignItems: 'center' },
  bell: {
    width: iconSizes.mediumSmall,
    height: iconSizes.mediumSmall,
    marginRight: spacings.mini,
    color: colors.red,
  },
  title: { flexShrink: 1, textAlign: 'center' },
  arrow: { width: iconSizes.small, height: iconSizes.small, marginLeft: spacings.Small, color: colors.red },
});
