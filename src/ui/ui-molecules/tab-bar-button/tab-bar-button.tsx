import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { Icon, type IconName } from '@/ui-assets/icon/icon';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';

type TabBarButtonProps = {
  title: string;
  icon: IconName;
  focused?: boolean;
  layout?: 'vertical' | 'horizontal';
  badgeCount?: number;
  onPress?: () => void;
};

const HIGHEST_COUNT = 99;

export function TabBarButton({
  title,
  icon,
  focused = false,
  layout = 'vertical',
  badgeCount = 0,
  onPress,
}: TabBarButtonProps) {
  const color = focused ? COLORS.red.primary : COLORS.content.tertiary;
  const count = badgeCount > 0 && Math.min(badgeCount, HIGHEST_COUNT);
  return (
    <PressArea
      role="tab"
      aria-selected={focused}
      aria-label={badgeCount > 0 ? `${title}, ${badgeCount}` : title}
      style={styles.button}
      onPress={onPress}
    >
      <View style={[styles.content, layout === 'horizontal' && styles.horizontal]}>
        <View>
          <Icon name={icon} style={{ color }} />
          {count && (
            <View style={styles.badge}>
              <Text allowFontScaling={false} style={styles.count}>
                {count}
              </Text>
            </View>
          )}
        </View>
        {/* The bar has no room for larger words. */}
        <Text allowFontScaling={false} numberOfLines={1} style={[styles.title, { color }]}>
          {title}
        </Text>
      </View>
    </PressArea>
  );
}

export default TabBarButton;

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: TOUCH_TARGET },
  content: { alignItems: 'center', gap: 2 },
  horizontal: { flexDirection: 'row', gap: SPACING.xs },
  title: { fontSize: 12, lineHeight: 16 },
  badge: {
    position: 'absolute',
    top: -4,
    left: 12,
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    borderWidth: 1,
    borderColor: COLORS.white,
    borderRadius: 9,
    backgroundColor: COLORS.red.primary,
  },
  count: { fontSize: 10, lineHeight: 14, fontWeight: '600', color: COLORS.white },
});
