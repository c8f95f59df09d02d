import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type PeriodSelectProps = { selectedPeriodInYears: number; onSelect: (years: number) => void };

const PERIODS = [1, 2, 3];

export function PeriodSelect({ selectedPeriodInYears, onSelect }: PeriodSelectProps) {
  const [isOpen, setIsOpen] = useState(false);
  const select = (years: number) => {
    onSelect(years);
    setIsOpen(false);
  };
  return (
    <View>
      <PressArea
        aria-expanded={isOpen}
        aria-label={`${selectedPeriodInYears} år, vælg periode`}
        style={styles.button}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text style={styles.text}>{selectedPeriodInYears} år</Text>
        <Icon name="ArrowUp" size="xs" style={[styles.arrow, isOpen && styles.turned]} />
      </PressArea>
      {isOpen && (
        <View role="radiogroup" aria-label="Periode" style={styles.list}>
          {PERIODS.map((years, index) => (
            <PressArea
              key={years}
              role="radio"
              aria-checked={years === selectedPeriodInYears}
              style={[styles.row, index < PERIODS.length - 1 && styles.lineBelow]}
              onPress={() => select(years)}
            >
              <Text style={styles.rowText}>{years} år</Text>
            </PressArea>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    minWidth: 80,
    minHeight: TOUCH_TARGET,
    paddingHorizontal: SPACING.sm,
    borderWidth: 1,
    borderColor: `${COLORS.white}66`,
    borderRadius: CORNERS.medium,
  },
  text: { ...TYPE.body, fontWeight: 'bold', color: COLORS.white },
  arrow: { color: COLORS.white },
  turned: { transform: [{ rotate: '180deg' }] },
  list: {
    position: 'absolute',
    top: TOUCH_TARGET + SPACING.xxs,
    right: 0,
    minWidth: '100%',
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
    ...SHADOWS.floating,
  },
  row: { justifyContent: 'center', minHeight: TOUCH_TARGET, paddingHorizontal: SPACING.md },
  lineBelow: { borderBottomWidth: 1, borderColor: COLORS.border.greys10 },
  rowText: { ...TYPE.body, color: COLORS.content.primary },
});
