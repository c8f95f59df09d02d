import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Sheet } from '@/ui/hosts/sheet/sheet';
import type { SortSelection } from '@/ui/ui-organisms/sorting-modal/sorting-modal';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { MobileUiButton } from '../../atoms/mobile-ui-button/mobile-ui-button';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { Pressable } from '../../atoms/pressable/pressable';
import { locale } from '../../da';
import { colors } from '../../tokens/colors';
import { iconSizes, spacings } from '../../tokens/sizes';
import { chooseSort, SORT_CHOICES } from './sort-choices';

export type SortModalProps = {
  show: boolean;
  /** How the list is sorted when the sheet is mounted. */
  sort: SortSelection;
  sortType: keyof typeof SORT_CHOICES;
  onSelectSort?: (sort: SortSelection) => void;
  onPressClose?: () => void;
};

const texts = locale.favorites.sorting;

/** The choice counts, and the sheet closes, when "Færdig" is pressed. */
export function SortModal({ show, sort, sortType, onSelectSort, onPressClose }: SortModalProps) {
  const [chosen, setChosen] = useState(sort);
  const finish = () => {
    onSelectSort?.(chosen);
    onPressClose?.();
  };
  return (
    <Sheet
      isVisible={show}
      title={texts.sortAfter}
      actions={<MobileUiButton title={texts.done} style={styles.done} onPress={finish} />}
    >
      <View role="radiogroup" aria-label={texts.sortAfter}>
        {SORT_CHOICES[sortType].map(({ type, label }, index) => {
          const isChosen = type === chosen.type;
          const direction = chosen.ascending ? 'stigende' : 'faldende';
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
      </View>
    </Sheet>
  );
}

const TURN = { duration: 250, easing: Easing.linear };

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

const styles = StyleSheet.create({
  row: { justifyContent: 'center', minHeight: TOUCH_TARGET, paddingHorizontal: spacings.mini },
  lineAbove: { borderTopWidth: 1, borderColor: colors.lightGray },
  chosen: { backgroundColor: colors.theme.red[100] },
  content: { flexDirection: 'row', alignItems: 'center', gap: spacings.mini },
  arrow: { width: iconSizes.small, height: iconSizes.small },
  icon: { width: iconSizes.small, height: iconSizes.small, color: colors.red },
  done: { width: 200 },
});
