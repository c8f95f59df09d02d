/*
 * Shows the title of a search above a scrolling row of chips for its place and filters. The chips
 * are worked out from the props on every render, and nothing is removed here: a press calls back,
 * and the chip goes once the caller passes new props. The same condition opens the chip row and
 * shows the button that removes everything, so the two appear and vanish together.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AddressType } from '@/api-client/enums';
import type { SearchFilters } from '@/domain/search/search-filters';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import { CollapsableContainer } from '@/ui/ui-atoms/collapsable-container/collapsable-container';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiButton } from '../../atoms/mobile-ui-button/mobile-ui-button';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { Pressable } from '../../atoms/pressable/pressable';
import { locale } from '../../da';
import { colors } from '../../tokens/colors';
import { iconSizes, rounded, spacings } from '../../tokens/sizes';
import { filterChips } from './filter-chips';

export type FilterHeaderProps = {
  title: string;
  /**
   * Gives one chip, ahead of the filters, however many places it covers. The chip lists the
   * expanded names, as in "Vanløse, Brønshøj", and falls back to this name when there are none.
   */
  searchName?: string;
  /** The places that the search name stands for. */
  expandedSearches?: readonly { name: string }[];
  filters?: Partial<SearchFilters>;
  headerStyle?: StyleProp<ViewStyle>;
  /**
   * Without it the close button isn't drawn.
   */
  onPressBack?: () => void;
  onRemoveAllFilters: () => void;
  /**
   * Gets the name of the whole filter. Kinds of home go to `onRemoveAddress` instead, one at a
   * time.
   */
  onRemoveFilter: (filter: keyof SearchFilters) => void;
  /**
   * Called by the chip of the place, and by the button that removes everything if a name is set.
   */
  onRemoveSearch?: () => void;
  onRemoveAddress: (addressType: AddressType) => void;
  /**
   * Without it the save button isn't drawn.
   */
  onSaveSearch?: () => void;
};

/** What is searched for. Each place and filter can be taken out. */
export function FilterHeader({
  title,
  searchName,
  expandedSearches,
  filters,
  headerStyle,
  onPressBack,
  onRemoveAllFilters,
  onRemoveFilter,
  onRemoveSearch,
  onRemoveAddress,
  onSaveSearch,
}: FilterHeaderProps) {
  const { isTablet } = useDeviceInfo();
  // Chips for kinds of home all share the filter `addressTypes`, so they are keyed by their kind
  // and the others by their filter. The same distinction picks the callback for a press.
  const chips = filterChips(filters);
  // Counts chips and not filters: a search whose filters all lack a label, such as one for every
  // kind of home, stays collapsed.
  const isExpanded = !!searchName || chips.length > 0;
  // The place isn't among the filters and has its own callback, so both are needed to clear the
  // search. The place is skipped when none is set.
  const removeAll = () => {
    if (searchName) onRemoveSearch?.();
    onRemoveAllFilters();
  };
  return (
    <View style={styles.header}>
      <View style={[styles.row, headerStyle]}>
        {onPressBack && (
          <IconButton aria-label="Luk" onPress={onPressBack}>
            <MobileUiIcon name="close" style={styles.close} />
          </IconButton>
        )}
        <View style={styles.title}>
          <Heading level={1} color={colors.red} numberOfLines={1} textStyle={styles.centered}>
            {title}
          </Heading>
        </View>
        {isExpanded && (
          <Pressable style={styles.removeAll} onPress={removeAll}>
            <MobileUiText color={colors.red}>{locale.filters.removeAll}</MobileUiText>
          </Pressable>
        )}
        {onSaveSearch && (
          <MobileUiButton
            title="Gem"
            icon="heart"
            iconPush
            iconStyle={styles.heart}
            bold={false}
            color={colors.white}
            fontColor={colors.black}
            shadow={false}
            style={styles.save}
            onPress={onSaveSearch}
          />
        )}
      </View>
      <CollapsableContainer expanded={isExpanded}>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[styles.chips, isTablet && styles.highChips]}
        >
          {searchName && (
            <Chip
              label={expandedSearches?.map(({ name }) => name).join(', ') || searchName}
              onRemove={onRemoveSearch}
            />
          )}
          {chips.map(({ label, filter, addressType }) => (
            <Chip
              key={addressType ?? filter}
              label={label}
              onRemove={() => (addressType ? onRemoveAddress(addressType) : onRemoveFilter(filter))}
            />
          ))}
        </ScrollView>
      </CollapsableContainer>
    </View>
  );
}

/**
 * The whole chip is the button, not just its cross, and its spoken label adds what a press does,
 * as in "Vejle, fjern". Without `onRemove` the chip is still drawn, but a press has nothing to
 * call.
 */
function Chip({ label, onRemove }: { label: string; onRemove?: () => void }) {
  return (
    <Pressable
      aria-label={`${label}, fjern`}
      reach={8}
      style={styles.chip}
      contentStyle={styles.chipContent}
      onPress={onRemove}
    >
      <MobileUiText type="small" bold color={colors.white}>
        {label}
      </MobileUiText>
      <MobileUiIcon name="close" style={styles.mark} />
    </Pressable>
  );
}

/**
 * Chips are centred in a strip of fixed height: 28 in 35 leaves 3.5 above and below, and on a
 * tablet 28 in 45 leaves 8.5. The tablet's height wins because its style comes later in the array.
 */
const styles = StyleSheet.create({
  header: { padding: spacings.mini, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacings.mini, minHeight: TOUCH_TARGET },
  close: { width: iconSizes.small, height: iconSizes.small, color: colors.red },
  title: { flex: 1 },
  centered: { textAlign: 'center' },
  removeAll: { justifyContent: 'center', minHeight: TOUCH_TARGET },
  heart: { color: colors.red },
  save: { borderWidth: 1, borderColor: colors.grays[200] },
  chips: { alignItems: 'center', gap: spacings.macro, height: 35 },
  highChips: { height: 45 },
  chip: {
    justifyContent: 'center',
    height: 28,
    paddingHorizontal: spacings.mini,
    borderRadius: rounded.full,
    backgroundColor: colors.brightGreen,
  },
  chipContent: { flexDirection: 'row', alignItems: 'center', gap: spacings.macro },
  mark: { width: iconSizes.tiny, height: iconSizes.tiny, color: colors.white },
});
