import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';
import { PressArea } from '../press-area/press-area';
import { Text } from '../text/text';

type TagProps = {
  label?: string;
  /** Stays in sight where the label is cut. */
  ending?: string;
  onRemove?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function Tag({ label = '', ending, onRemove, style }: TagProps) {
  return (
    <View style={[styles.tag, style]}>
      <Text numberOfLines={1} maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={styles.label}>
        {label}
      </Text>
      {ending && (
        <Text maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={styles.ending}>
          {ending}
        </Text>
      )}
      <PressArea
        aria-label={`Fjern ${ending ? `${label} ${ending}` : label}`}
        reach={6}
        style={styles.remove}
        onPress={onRemove}
      >
        <Icon name="Close" size="xs" />
      </PressArea>
    </View>
  );
}

export default Tag;

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    height: 32,
    paddingLeft: SPACING.sm,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.bg.tag,
  },
  label: { ...TYPE.body, flexShrink: 1, color: COLORS.content.primary },
  ending: { ...TYPE.body, marginLeft: SPACING.xxs, color: COLORS.content.primary },
  remove: { alignItems: 'center', justifyContent: 'center', width: 32, height: 32 },
});
