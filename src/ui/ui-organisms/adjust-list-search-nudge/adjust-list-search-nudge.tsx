import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type AdjustListSearchNudgeProps = { onPressFilters: () => void; onPressSaveSearch?: () => void };

/** Ends a list of results with ways to find more homes. */
export function AdjustListSearchNudge({ onPressFilters, onPressSaveSearch }: AdjustListSearchNudgeProps) {
  return (
    <View style={styles.section}>
      <Heading level={2} style={styles.title}>
        Find flere boliger
      </Heading>
      <Row
        icon={<Icon name="MoreFilters" />}
        circleColor={COLORS.bg.tag}
        action="Nulstil filtre"
        purpose="eller fjern et af dine filtre for at se flere boliger"
        onPress={onPressFilters}
      />
      {onPressSaveSearch && (
        <Row
          icon={<Icon name="SaveSearch" style={{ color: COLORS.white }} />}
          circleColor={COLORS.red.primary}
          action="Gem søgning"
          purpose="for at få besked når der er nye boliger i din søgning"
          onPress={onPressSaveSearch}
        />
      )}
    </View>
  );
}

export default AdjustListSearchNudge;

type RowProps = {
  icon: ReactNode;
  circleColor: string;
  action: string;
  purpose: string;
  onPress: () => void;
};

function Row({ icon, circleColor, action, purpose, onPress }: RowProps) {
  return (
    <PressArea style={styles.row} onPress={onPress}>
      <View style={[styles.circle, { backgroundColor: circleColor }]}>{icon}</View>
      <Text style={styles.text}>
        <Text style={styles.action}>{action}</Text> {purpose}
      </Text>
      <View style={styles.arrow}>
        <Icon name="ChevronRight" size="custom" style={styles.chevron} />
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  section: { gap: SPACING.xs },
  title: { ...TYPE.title, marginBottom: SPACING.xs, fontWeight: 'bold', color: COLORS.content.primary },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    paddingVertical: SPACING.sm,
    paddingLeft: SPACING.sm,
    borderWidth: 1,
    borderColor: COLORS.border.greys10,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: CORNERS.round,
  },
  text: { ...TYPE.body, flex: 1, color: COLORS.content.primary },
  action: { fontWeight: 'bold' },
  arrow: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
  chevron: { width: 8, height: 14 },
});
