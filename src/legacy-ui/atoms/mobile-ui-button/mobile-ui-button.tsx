import {
  ActivityIndicator,
  type ColorValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { IconName } from '@/ui-assets/icon/icon';
import type { IconStyle } from '@/ui-assets/icon/icon.types';
import { colors } from '../../tokens/colors';
import { shadows } from '../../tokens/shadows';
import { iconSizes, spacings } from '../../tokens/sizes';
import { MobileUiIcon } from '../mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../mobile-ui-text/mobile-ui-text';
import { Pressable } from '../pressable/pressable';

export type MobileUiButtonProps = {
  title: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  fontSize?: number;
  icon?: IconName;
  iconRight?: IconName;
  iconSize?: number;
  iconMargin?: number;
  iconStyle?: StyleProp<IconStyle>;
  /** Lets the left icon push the title out of the middle. */
  iconPush?: boolean;
  fontColor?: ColorValue;
  color?: ColorValue;
  shadow?: boolean;
  bold?: boolean;
  disabled?: boolean;
  isLoading?: boolean;
};

export function MobileUiButton({
  title,
  onPress,
  style,
  fontSize = 16,
  icon,
  iconRight,
  iconSize = iconSizes.mediumSmall,
  iconMargin = spacings.micro,
  iconStyle,
  iconPush = false,
  fontColor = colors.white,
  color = colors.brightGreen,
  shadow = true,
  bold = true,
  disabled = false,
  isLoading = false,
}: MobileUiButtonProps) {
  const iconLook = [styles.icon, { width: iconSize, height: iconSize, marginRight: iconMargin }, iconStyle];
  return (
    <View style={[styles.box, shadow && shadows.base, disabled && styles.disabled, style]}>
      <Pressable
        disabled={disabled || isLoading}
        aria-busy={isLoading}
        style={[styles.button, { backgroundColor: color }]}
        contentStyle={[styles.content, isLoading && styles.faint]}
        onPress={onPress}
      >
        {icon && <MobileUiIcon name={icon} style={iconLook} />}
        <MobileUiText
          type="large"
          bold={bold}
          color={fontColor}
          size={fontSize}
          numberOfLines={1}
          textStyle={styles.title}
        >
          {title}
        </MobileUiText>
        {iconRight && <MobileUiIcon name={iconRight} style={iconLook} />}
        {icon && !iconPush && <View style={styles.counterweight} />}
      </Pressable>
      {isLoading && <ActivityIndicator color={colors.white} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center', borderRadius: 8 },
  disabled: { opacity: 0.5 },
  button: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    // Clipped in here: a clipped box casts no shadow on iOS.
    overflow: 'hidden',
    height: 41,
    borderRadius: 8,
    paddingHorizontal: spacings.Small,
    paddingVertical: spacings.tiny,
  },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  faint: { opacity: 0.2 },
  icon: { alignSelf: 'center', color: colors.white },
  title: { flexShrink: 1, textAlign: 'center' },
  // As wide as the left icon usually is, so that the title stays in the middle.
  counterweight: { width: 20, marginLeft: 3 },
});
