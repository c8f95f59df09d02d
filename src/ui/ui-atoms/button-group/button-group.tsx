import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';
import { PressArea } from '../press-area/press-area';
import type { TabOption } from '../tab-option';
import { Text } from '../text/text';

type ButtonGroupProps<Key extends string> = {
  groups: readonly TabOption<Key>[];
  activeKey?: string;
  onChange: (key: Key) => void;
};

export function ButtonGroup<Key extends string>({ groups, activeKey, onChange }: ButtonGroupProps<Key>) {
  return (
    <View role="tablist" style={styles.group}>
      {groups.map(({ key, label }) => {
        const isActive = key === activeKey;
        return (
          <PressArea
            key={key}
            role="tab"
            aria-selected={isActive}
            style={[styles.segment, isActive && styles.activeSegment]}
            onPress={() => onChange(key)}
          >
            <Text
              numberOfLines={2}
              maxFontSizeMultiplier={TIGHT_FONT_SCALE}
              style={[styles.label, isActive && styles.activeLabel]}
            >
              {label}
            </Text>
          </PressArea>
        );
      })}
    </View>
  );
}

export default ButtonGroup;

const styles = StyleSheet.create({
  group: {
    flexDirection: 'row',
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.bg.subtle,
  },
  segment: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: SPACING.xxs,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: CORNERS.medium,
  },
  activeSegment: { borderColor: COLORS.content.primary, backgroundColor: COLORS.white },
  label: { ...TYPE.small, textAlign: 'center', color: COLORS.content.primary },
  activeLabel: { fontWeight: 'bold' },
});
