import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import { COLORS } from '@/ui-assets/colors';
import { colors } from '../../tokens/colors';
import { fontSizes } from '../../tokens/sizes';

export type MobileUiTextProps = {
  children?: ReactNode;
  type?: 'default' | Exclude<keyof typeof fontSizes, 'normal'>;
  bold?: boolean;
  color?: ColorValue;
  /** Exactly this size, on every device. */
  size?: number;
  textStyle?: StyleProp<TextStyle>;
  viewStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  onPress?: () => void;
};

const LINE_HEIGHT = 1.5;

export function MobileUiText({
  children,
  type = 'default',
  bold,
  color,
  size,
  textStyle,
  viewStyle,
  numberOfLines,
  onPress,
}: MobileUiTextProps) {
  const { isTablet, tabletTextMultiplier } = useDeviceInfo();
  const usualSize = fontSizes[type === 'default' ? 'normal' : type] * (isTablet ? tabletTextMultiplier : 1);
  const look = StyleSheet.flatten([textStyle, viewStyle]);
  const fontSize = size || (look?.fontSize ?? usualSize);
  return (
    <Text
      allowFontScaling={false}
      numberOfLines={numberOfLines}
      role={onPress && 'button'}
      onPress={onPress && (() => onPress())}
      style={[
        styles.text,
        { lineHeight: Math.round(fontSize * LINE_HEIGHT) },
        look,
        bold && styles.bold,
        !!color && { color },
        { fontSize },
      ]}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { color: colors.blackText, fontFamily: 'DedoSans-Regular' },
  bold: { color: COLORS.content.primary, fontFamily: 'DedoSans-Bold' },
});
