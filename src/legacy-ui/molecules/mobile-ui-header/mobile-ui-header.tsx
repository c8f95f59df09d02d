import { StyleSheet, View } from 'react-native';
import { useStatusBarHeight } from '@/platform/status-bar/use-status-bar-height';
import type { IconName } from '@/ui-assets/icon/icon';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { Pressable } from '../../atoms/pressable/pressable';
import { locale } from '../../da';
import { colors } from '../../tokens/colors';
import { bars, iconSizes, spacings } from '../../tokens/sizes';

export type MobileUiHeaderProps = {
  title: string;
  backText?: string;
  onBackPress?: () => void;
  headerAction?: {
    /** What it does, for those who can't see its icon. */
    'aria-label': string;
    icon: IconName;
    onPress: () => void;
  };
  /** Options follow below, so that no line ends the header. */
  optionsEnabled?: boolean;
  addTopStatusBarSpacing?: boolean;
};

export function MobileUiHeader({
  title,
  backText,
  onBackPress,
  headerAction,
  optionsEnabled = false,
  addTopStatusBarSpacing = false,
}: MobileUiHeaderProps) {
  const statusBarHeight = useStatusBarHeight();
  const hasSides = !!backText || !!headerAction;
  return (
    <View
      style={[
        styles.header,
        !optionsEnabled && styles.lineBelow,
        addTopStatusBarSpacing && { paddingTop: statusBarHeight },
      ]}
    >
      <View style={styles.bar}>
        {hasSides && (
          <View style={styles.column}>
            <Pressable
              aria-label={backText ?? locale.other.back}
              style={styles.touchArea}
              contentStyle={styles.back}
              onPress={onBackPress}
            >
              <MobileUiIcon name="arrow_left" style={styles.icon} />
              <MobileUiText color={colors.red} numberOfLines={1} textStyle={styles.backText}>
                {backText}
              </MobileUiText>
            </Pressable>
          </View>
        )}
        <View style={styles.middle}>
          <Heading level={1} type="large" color={colors.red} numberOfLines={1} textStyle={styles.title}>
            {title}
          </Heading>
        </View>
        {hasSides && (
          <View style={[styles.column, styles.end]}>
            {headerAction && (
              <Pressable
                aria-label={headerAction['aria-label']}
                style={styles.touchArea}
                contentStyle={styles.action}
                onPress={headerAction.onPress}
              >
                <MobileUiIcon name={headerAction.icon} style={styles.icon} />
              </Pressable>
            )}
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.whiteBackground },
  lineBelow: { borderBottomWidth: 2, borderColor: colors.grayBackground },
  bar: { flexDirection: 'row', alignItems: 'center', height: bars.header, paddingHorizontal: spacings.mini },
  column: { flex: 1, alignItems: 'flex-start' },
  middle: { flex: 1 },
  end: { alignItems: 'flex-end' },
  touchArea: {
    justifyContent: 'center',
    minWidth: TOUCH_TARGET,
    maxWidth: '100%',
    minHeight: TOUCH_TARGET,
  },
  back: { flexDirection: 'row', alignItems: 'center', gap: spacings.micro },
  backText: { flexShrink: 1 },
  action: { alignItems: 'flex-end' },
  icon: { width: iconSizes.mediumSmall, height: iconSizes.mediumSmall, color: colors.red },
  title: { textAlign: 'center' },
});
