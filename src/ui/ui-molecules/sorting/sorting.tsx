import { StyleSheet, View } from 'react-native';
import { isAndroid, isTablet } from '@/foundation/mobile-utils/platform-flags';
import { useDimensions } from '@/platform/device/use-dimensions';
import { PressArea, type PressAreaProps } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { FONT_SCALE, TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';

type Option<SortBy> = { type: SortBy; label: string };

type SortingProps<SortBy extends string> = {
  /** The choices that stand in the open. Without any, the bar shrinks to one button. */
  visibleOptions?: readonly Option<SortBy>[];
  dropdownOptions: readonly Option<SortBy>[];
  selectedValue?: string;
  /** Without it, nothing tells the direction but the list that opens. */
  sortDirection?: 'asc' | 'desc';
  dropdownPlaceholder?: string;
  spacing?: 'default' | 'large';
  /** The caller's list of all choices is open. */
  isOpen?: boolean;
  onSelectionChange?: (sortBy: SortBy) => void;
  onOpenModal?: () => void;
};

/** A tablet shows its results in a column as wide as a phone, whatever its window. */
const WIDTH_ON_TABLET = 375;
/** Narrower windows need all their room for the words. */
const ROOMY_FROM_WIDTH = 350;
/** The placeholder is longer there. */
const ROOMY_ON_IPHONE_FROM_WIDTH = 420;

export function Sorting<SortBy extends string>({
  visibleOptions = [],
  dropdownOptions,
  selectedValue,
  sortDirection,
  dropdownPlaceholder = isAndroid ? 'Flere sorter..' : 'Flere sorteringer',
  spacing = 'default',
  isOpen = false,
  onSelectionChange,
  onOpenModal,
}: SortingProps<SortBy>) {
  const { width: windowWidth } = useDimensions('window');
  const width = isTablet ? WIDTH_ON_TABLET : windowWidth;
  const fromDropdown = dropdownOptions.find(({ type }) => type === selectedValue);
  const dropdownLabel = fromDropdown?.label || dropdownPlaceholder;

  if (visibleOptions.length === 0) {
    return (
      <PressArea style={styles.compact} onPress={onOpenModal}>
        <Text style={[styles.label, styles.selectedLabel]}>{dropdownLabel}</Text>
        <Icon name="SortListDown" size="sm" />
      </PressArea>
    );
  }

  const isSpacious =
    spacing === 'large' && width >= ROOMY_FROM_WIDTH * Math.min(FONT_SCALE, TIGHT_FONT_SCALE);
  const gap = isSpacious ? 24 : narrowGap(width);
  const areWords = visibleOptions.every(({ label }) => isOneWord(label));
  return (
    <View style={[styles.bar, { gap }]}>
      <View role="radiogroup" aria-label="Sortering" style={[styles.options, areWords && styles.whole]}>
        {visibleOptions.map(({ type, label }) => (
          <Choice
            key={type}
            label={label}
            isMarked={type === selectedValue}
            role="radio"
            aria-checked={type === selectedValue}
            onPress={() => onSelectionChange?.(type)}
          />
        ))}
      </View>
      <View style={[styles.divider, isSpacious && styles.spaciousDivider]} />
      <View style={[styles.more, isOneWord(dropdownLabel) && styles.whole]}>
        <Choice
          label={dropdownLabel}
          isMarked={!!fromDropdown || isOpen}
          aria-expanded={isOpen}
          onPress={onOpenModal}
        />
        <PressArea
          aria-label={DIRECTION_LABEL[sortDirection ?? 'unknown']}
          style={styles.direction}
          onPress={onOpenModal}
        >
          <Icon name={sortDirection === 'desc' ? 'SortListUp' : 'SortListDown'} size="sm" />
        </PressArea>
      </View>
    </View>
  );
}

export default Sorting;

/** Such a choice would break within “Prisændringer”. Others have a second line. */
function isOneWord(label: string) {
  return !label.includes(' ');
}

function narrowGap(width: number) {
  if (isAndroid) return width < ROOMY_FROM_WIDTH ? 8 : 12;
  return width < ROOMY_ON_IPHONE_FROM_WIDTH ? 8 : 16;
}

const DIRECTION_LABEL = {
  asc: 'Sortering: lav til høj',
  desc: 'Sortering: høj til lav',
  unknown: 'Sortering',
};

type ChoiceProps = Omit<PressAreaProps, 'style' | 'children'> & { label: string; isMarked: boolean };

function Choice({ label, isMarked, ...rest }: ChoiceProps) {
  return (
    <PressArea {...rest} style={styles.choice}>
      <View style={[styles.underline, isMarked && styles.selectedUnderline]}>
        <Text
          numberOfLines={2}
          maxFontSizeMultiplier={TIGHT_FONT_SCALE}
          style={[styles.label, isMarked && styles.selectedLabel]}
        >
          {label}
        </Text>
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  compact: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs, minHeight: TOUCH_TARGET },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: SPACING.sm,
    borderWidth: 1,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
  },
  options: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // There is more as a rule. Marked words take some of it, and should not break for that.
    gap: SPACING.xxs,
  },
  divider: { width: 1, height: 24, backgroundColor: COLORS.border.subtle },
  spaciousDivider: { marginLeft: SPACING.xl },
  more: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: SPACING.xxs },
  whole: { flexShrink: 0 },
  choice: {
    flexShrink: 1,
    justifyContent: 'center',
    minHeight: TOUCH_TARGET,
    // Two lines of words stay clear of the frame.
    paddingVertical: SPACING.xxs,
  },
  // The line is always there, so that the text keeps its place when it is chosen.
  underline: { borderBottomWidth: 2, borderBottomColor: 'transparent' },
  selectedUnderline: { borderBottomColor: COLORS.content.primary },
  label: { ...TYPE.small, color: COLORS.content.tertiary },
  selectedLabel: { fontWeight: '600', color: COLORS.content.primary },
  direction: { alignItems: 'center', justifyContent: 'center', minWidth: 24, minHeight: TOUCH_TARGET },
});
