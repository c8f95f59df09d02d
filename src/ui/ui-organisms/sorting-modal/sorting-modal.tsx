import { StyleSheet, View } from 'react-native';
import { CASES_SORT_OPTIONS, type SortOption } from '@/foundation/mobile-utils/sort-options';
import { Sheet } from '@/ui/hosts/sheet/sheet';
import { Button } from '@/ui/ui-atoms/button/button';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

/** `type` is that of the chosen option. */
export type SortSelection = { type: string; ascending?: boolean };

export type SortingModalProps = {
  isVisible: boolean;
  active: SortSelection;
  options?: readonly SortOption[];
  onClose: () => void;
  onSelectSort: (selection: SortSelection) => void;
};

/** Each choice counts at once. */
export function SortingModal({
  isVisible,
  active,
  options = CASES_SORT_OPTIONS,
  onClose,
  onSelectSort,
}: SortingModalProps) {
  return (
    <Sheet
      isVisible={isVisible}
      title="Sorter efter"
      onClose={onClose}
      onBackdropPress={onClose}
      actions={
        <Button variant="secondary" fullWidth onPress={onClose}>
          Vis søgning
        </Button>
      }
    >
      <PressArea
        style={styles.direction}
        onPress={() => onSelectSort({ ...active, ascending: !active.ascending })}
      >
        <Text style={styles.text}>{active.ascending ? 'Lav til høj' : 'Høj til lav'}</Text>
        <Icon name="ArrowUp" size="custom" style={[styles.arrow, !active.ascending && styles.turned]} />
      </PressArea>
      <View role="radiogroup" style={styles.options}>
        {options.map(({ type, label }) => {
          const isActive = type === active.type;
          return (
            <PressArea
              key={type}
              role="radio"
              aria-checked={isActive}
              style={styles.option}
              onPress={() => onSelectSort({ ...active, type })}
            >
              <Text style={[styles.text, isActive && styles.activeText]}>{label}</Text>
              <View style={[styles.mark, isActive && styles.activeMark]}>
                {isActive && <View style={styles.dot} />}
              </View>
            </PressArea>
          );
        })}
      </View>
    </Sheet>
  );
}

export default SortingModal;

const styles = StyleSheet.create({
  direction: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    marginTop: SPACING.lg,
    paddingHorizontal: SPACING.md,
    borderWidth: 1,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.medium,
  },
  text: { ...TYPE.body, flexShrink: 1, color: COLORS.content.primary },
  activeText: { fontWeight: 'bold' },
  arrow: { width: 14, height: 8, color: COLORS.content.primary },
  turned: { transform: [{ rotate: '180deg' }] },
  options: { paddingVertical: SPACING.xs },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACING.md,
    minHeight: 48,
  },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderWidth: 2,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.round,
  },
  activeMark: { borderColor: COLORS.content.primary },
  dot: { width: 12, height: 12, borderRadius: CORNERS.round, backgroundColor: COLORS.content.primary },
});
