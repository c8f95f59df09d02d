import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { type Box, measureOnPage } from '@/platform/device/measure-on-page';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { PopoverLayer } from '@/ui/ui-molecules/popover/popover-layer';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type PeriodSelectProps = { selectedPeriodInYears: number; onSelect: (years: number) => void };

const PERIODS = [1, 2, 3];

export function PeriodSelect({ selectedPeriodInYears, onSelect }: PeriodSelectProps) {
  const anchor = useRef<ViewInstance>(null);
  const [anchorBox, setAnchorBox] = useState<Box>();
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    measureOnPage(anchor.current, setAnchorBox);
    setIsOpen(true);
  };
  const select = (years: number) => {
    onSelect(years);
    setIsOpen(false);
  };
  return (
    <View ref={anchor} collapsable={false}>
      <PressArea
        aria-expanded={isOpen}
        aria-label={`${selectedPeriodInYears} år, vælg periode`}
        style={styles.button}
        onPress={open}
      >
        <Text style={styles.text}>{selectedPeriodInYears} år</Text>
        <Icon name="ArrowUp" size="xs" style={[styles.arrow, isOpen && styles.turned]} />
      </PressArea>
      {isOpen && (
        <PopoverLayer label="Periode" anchorBox={anchorBox} side="below" onClose={() => setIsOpen(false)}>
          <View role="radiogroup" aria-label="Periode" style={[styles.list, { minWidth: anchorBox?.width }]}>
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
        </PopoverLayer>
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
  list: { borderRadius: CORNERS.medium, backgroundColor: COLORS.white },
  row: { justifyContent: 'center', minHeight: TOUCH_TARGET, paddingHorizontal: SPACING.md },
  lineBelow: { borderBottomWidth: 1, borderColor: COLORS.border.greys10 },
  rowText: { ...TYPE.body, color: COLORS.content.primary },
});
