import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon, type IconProps } from '@/ui-assets/icon/icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';

type AlertCardProps = { icon?: IconProps; children?: ReactNode; onClose?: () => void };

const BELL: IconProps = {
  name: 'BellRinging',
  size: 'custom',
  style: { width: 40, height: 40, color: COLORS.content.primary },
};

export function AlertCard({ icon = BELL, children, onClose }: AlertCardProps) {
  return (
    <View style={styles.card}>
      <Icon {...icon} />
      <View style={styles.content}>{children}</View>
      {onClose && (
        <PressArea aria-label="Luk" reach={14} onPress={onClose}>
          <Icon name="Close" size="sm" style={{ color: COLORS.content.tertiary }} />
        </PressArea>
      )}
    </View>
  );
}

export default AlertCard;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: SPACING.md,
    padding: SPACING.md,
    borderWidth: 1,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
    ...SHADOWS.card,
  },
  content: { flex: 1 },
});
