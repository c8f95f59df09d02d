import { StyleSheet } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon, type IconName } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { PressArea } from '../press-area/press-area';
import { Text } from '../text/text';

type IconTileButtonProps = {
  iconName: IconName;
  label: string;
  selected?: boolean;
  onPress?: () => void;
};

export function IconTileButton({ iconName, label, selected = false, onPress }: IconTileButtonProps) {
  return (
    <PressArea
      role="radio"
      aria-checked={selected}
      style={[styles.tile, selected && styles.selected]}
      onPress={onPress}
    >
      <Icon name={iconName} size="custom" style={styles.icon} />
      <Text style={styles.label}>{label}</Text>
    </PressArea>
  );
}

export default IconTileButton;

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.md,
    // Two of them have to fit beside each other on the smallest phones too.
    flexShrink: 1,
    width: 160,
    height: 160,
    padding: SPACING.xs,
    borderWidth: 1,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.large,
    backgroundColor: COLORS.white,
  },
  // The padding gives way to the thicker border, so that the content stays where it is.
  selected: { padding: SPACING.xs - 1, borderWidth: 2, borderColor: COLORS.content.primary },
  icon: { width: 48, height: 48 },
  label: { ...TYPE.lead, fontWeight: 'bold', textAlign: 'center', color: COLORS.content.primary },
});
