/*
 * Shows a sheet from the bottom where a list's sort order is chosen. `SortModal` copies the given
 * order into its own state, and each press on a row replaces that copy with what `chooseSort`
 * returns. The rows, their arrow and their spoken names are drawn from the copy, so the parent
 * sees nothing of the presses until the button in the footer hands over the result. The parent
 * decides when the sheet is visible.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Overlay } from '@/ui/hosts/sheet-host/overlay';
import type { SortSelection } from '@/ui/ui-organisms/sorting-modal/sorting-modal';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiButton } from '../../atoms/mobile-ui-button/mobile-ui-button';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { Pressable } from '../../atoms/pressable/pressable';
import { locale } from '../../da';
import { colors } from '../../tokens/colors';
import { iconSizes, rounded, spacings } from '../../tokens/sizes';
import { chooseSort, SORT_CHOICES } from './sort-choices';

export type SortModalProps = {
  show: boolean;
  /** How the list is sorted when the sheet is mounted. */
  sort: SortSelection;
  /**
   * Picks the list of choices. A `sort` whose type isn't in that list leaves all rows unmarked
   * until one is pressed.
   */
  sortType: keyof typeof SORT_CHOICES;
  onSelectSort?: (sort: SortSelection) => void;
  onPressClose?: () => void;
};

const texts = locale.favorites.sorting;

/** The choice counts, and the sheet closes, when "Færdig" is pressed. */
export function SortModal({ show, sort, sortType, onSelectSort, onPressClose }: SortModalProps) {
  // `sort` is read at the first render only; a later value changes nothing until the sheet is
  // mounted anew.
  const [chosen, setChosen] = useState(sort);
  // The choice is told before the close, so a parent that unmounts the sheet on closing has
  // already got it. It is told even if nothing was changed.
  const finish = () => {
    onSelectSort?.(chosen);
    onPressClose?.();
  };
  return (
    <Overlay isVisible={show} label={texts.sortAfter} placement="bottom">
      <View style={styles.sheet}>
        <View style={styles.header}>
          <Heading color={colors.red}>{texts.sortAfter}</Heading>
        </View>
        <ScrollView alwaysBounceVertical={false} role="radiogroup" aria-label={texts.sortAfter}>
          {SORT_CHOICES[sortType].map(({ type, label }, index) => {
            const isChosen = type === chosen.type;
            // Worked out for each row but used by the chosen one alone, as the others have no
            // direction yet.
            const direction = chosen.ascending ? 'stigende' : 'faldende';
            // The arrow shows the direction to the eye only, so the label says it in words: "Pris,
            // faldende".
            return (
              <Pressable
                key={type}
                role="radio"
                aria-checked={isChosen}
                aria-label={isChosen ? `${label}, ${direction}` : label}
                style={[styles.row, index > 0 && styles.lineAbove, isChosen && styles.chosen]}
                contentStyle={styles.content}
                onPress={() => setChosen(chooseSort(chosen, type))}
              >
                <View style={styles.arrow}>{isChosen && <Arrow isUp={!!chosen.ascending} />}</View>
                <MobileUiText bold={isChosen}>{label}</MobileUiText>
              </Pressable>
            );
          })}
        </ScrollView>
        <Footer>
          <MobileUiButton title={texts.done} style={styles.done} onPress={finish} />
        </Footer>
      </View>
    </Overlay>
  );
}

/**
 * Takes the larger of the two distances, not their sum: the button stays clear of the system's
 * bottom edge, and on a device without such an inset it still has the usual space.
 */
function Footer({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.footer, { paddingBottom: Math.max(bottom, spacings.small) }]}>{children}</View>;
}

const TURN = { duration: 250, easing: Easing.linear };

/**
 * Stands at -90deg for ascending and at 90deg for descending. The turn belongs to a second press
 * on the same row; another row mounts an arrow of its own.
 */
function Arrow({ isUp }: { isUp: boolean }) {
  const turn = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isUp ? '-90deg' : '90deg', TURN) }],
  }));
  return (
    <Animated.View style={turn}>
      <MobileUiIcon name="arrow_pointer" style={styles.icon} />
    </Animated.View>
  );
}

/**
 * The `arrow` box keeps its size when it is empty, so the titles stay in line whichever row is
 * chosen. `flexShrink` lets the sheet give way when there is little height.
 */
const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: rounded.xl,
    borderTopRightRadius: rounded.xl,
    backgroundColor: colors.white,
  },
  header: {
    paddingVertical: spacings.small,
    // In line with the titles of the rows, which begin after an arrow.
    paddingLeft: spacings.small + iconSizes.small + spacings.mini,
    borderBottomWidth: 1,
    borderColor: colors.lightGray,
  },
  footer: { paddingTop: spacings.small, borderTopWidth: 1, borderColor: colors.lightGray },
  row: { justifyContent: 'center', minHeight: TOUCH_TARGET, paddingHorizontal: spacings.small },
  lineAbove: { borderTopWidth: 1, borderColor: colors.lightGray },
  chosen: { backgroundColor: colors.theme.red[100] },
  content: { flexDirection: 'row', alignItems: 'center', gap: spacings.mini },
  arrow: { width: iconSizes.small, height: iconSizes.small },
  icon: { width: iconSizes.small, height: iconSizes.small, color: colors.red },
  done: { width: 200 },
});
