import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/ui-assets/icon/icon';
import type { IconStyle } from '@/ui-assets/icon/icon.types';
import { colors } from '../../tokens/colors';
import { shadows } from '../../tokens/shadows';
import { iconSizes, rounded, spacings } from '../../tokens/sizes';
import { MobileUiIcon } from '../mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../mobile-ui-text/mobile-ui-text';
import { Pressable } from '../pressable/pressable';

export type DualRoundButtonProps = {
  titleLeft: string;
  iconLeft: IconName;
  iconLeftSize?: number;
  onPressLeft?: () => void;
  leftBadgeCount?: number;
  titleRight: string;
  iconRight: IconName;
  iconRightSize?: number;
  onPressRight?: () => void;
  removeRight?: boolean;
  backgroundColor?: ColorValue;
  iconStyle?: StyleProp<IconStyle>;
  style?: StyleProp<ViewStyle>;
};

/** Two actions in one bar. */
export function DualRoundButton({
  titleLeft,
  iconLeft,
  iconLeftSize,
  onPressLeft,
  leftBadgeCount,
  titleRight,
  iconRight,
  iconRightSize,
  onPressRight,
  removeRight = false,
  backgroundColor = colors.brightGreen,
  iconStyle,
  style,
}: DualRoundButtonProps) {
  return (
    <View style={[styles.bar, removeRight && styles.single, { backgroundColor }, style]}>
      <Half
        title={titleLeft}
        icon={iconLeft}
        iconSize={iconLeftSize}
        iconStyle={iconStyle}
        badgeCount={leftBadgeCount}
        onPress={onPressLeft}
      />
      {!removeRight && (
        <>
          <View style={styles.divider} />
          <Half
            title={titleRight}
            icon={iconRight}
            iconSize={iconRightSize}
            iconStyle={iconStyle}
            onPress={onPressRight}
          />
        </>
      )}
    </View>
  );
}

type HalfProps = {
  title: string;
  icon: IconName;
  iconSize?: number;
  iconStyle?: StyleProp<IconStyle>;
  badgeCount?: number;
  onPress?: () => void;
};

function Half({ title, icon, iconSize = iconSizes.small, iconStyle, badgeCount, onPress }: HalfProps) {
  return (
    <View style={styles.half}>
      <Pressable reach={2} contentStyle={styles.content} onPress={onPress}>
        <MobileUiIcon name={icon} style={[styles.icon, { width: iconSize, height: iconSize }, iconStyle]} />
        <MobileUiText bold color={colors.white} numberOfLines={1} textStyle={styles.title}>
          {title}
        </MobileUiText>
      </Pressable>
      {!!badgeCount && (
        <View style={styles.badge}>
          <MobileUiText type="micro" bold color={colors.white}>
            {badgeCount}
          </MobileUiText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    width: 209,
    height: 41,
    padding: spacings.tiny,
    borderRadius: rounded.base,
    ...shadows.base,
  },
  single: { width: 130 },
  half: { flex: 1 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { marginHorizontal: spacings.tiny, color: colors.white },
  title: { flexShrink: 1, marginRight: spacings.tiny },
  divider: {
    alignSelf: 'stretch',
    width: 1,
    marginHorizontal: spacings.tiny,
    marginVertical: 4 - spacings.tiny,
    backgroundColor: colors.white,
  },
  badge: {
    position: 'absolute',
    top: -3,
    right: -3,
    alignItems: 'center',
    justifyContent: 'center',
    width: 15,
    height: 15,
    borderRadius: 20,
    backgroundColor: 'red',
  },
});
