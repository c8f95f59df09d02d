/*
 * Draws a filter as a titled box around one of six kinds of input. `SelectionBox` takes care of
 * the title and, for a drop-down, of opening and closing; `FilterInput` picks the control by
 * `type` and hands it its values. The values belong to the parent: they come in through the props
 * of the chosen kind, and changes go back through its callback. The only state here is whether a
 * drop-down is open.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import type { AddressType, EnergyLabel } from '@/api-client/enums';
import { CollapsableContainer } from '@/ui/ui-atoms/collapsable-container/collapsable-container';
import type { Pair } from '@/ui/ui-molecules/range-slider/slider-values';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { EnergySlider, type EnergySliderProps } from '../../atoms/energy-slider/energy-slider';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { Pressable } from '../../atoms/pressable/pressable';
import { SelectionList, type SelectionListProps } from '../../atoms/selection-list/selection-list';
import { Slider, type SliderProps } from '../../atoms/slider/slider';
import { colors } from '../../tokens/colors';
import { iconSizes, spacings } from '../../tokens/sizes';
import { AddressTypeSelection } from '../address-type-selection/address-type-selection';
import { InputRange, type InputRangeProps } from '../input-range/input-range';
import { MobileUiSearchBar, type MobileUiSearchBarProps } from '../mobile-ui-search-bar/mobile-ui-search-bar';

/**
 * `type` decides which props go with it, and what `onValueChange` is given. A new kind needs a
 * member here and a case in `FilterInput`.
 */
type Input =
  | { type: 'search'; searchProps: MobileUiSearchBarProps }
  | {
      type: 'input';
      /** The unit; "squared" for square metres. */
      input: string;
      inputRangeProps: Pick<InputRangeProps, 'values'>;
      onValueChange?: (values: Pair) => void;
    }
  | {
      /**
       * The `Pick` leaves out the label and the callback, which the box fills in by itself.
       */
      type: 'slider';
      sliderProps: Pick<SliderProps, 'steps' | 'values' | 'addPlusOnEnd'>;
      onValueChange?: (values: Pair) => void;
    }
  | {
      type: 'slider-energy';
      energySliderProps: Pick<EnergySliderProps, 'values'>;
      /**
       * Gives a list of labels, where the sliders for numbers give a pair.
       */
      onValueChange?: (labels: EnergyLabel[]) => void;
    }
  | {
      type: 'type';
      addressTypeProps: { addressTypes: readonly AddressType[]; isOffMarket?: boolean };
      onValueChange?: (types: readonly AddressType[]) => void;
    }
  | {
      type: 'selection-list';
      selectionListProps: Pick<SelectionListProps, 'steps' | 'values' | 'addPlusOnEnd'>;
      onValueChange?: (range: Pair) => void;
    };

/**
 * `title` is also the accessible name of the number inputs, the plain slider and the selection
 * list.
 */
export type SelectionBoxProps = Input & {
  title: string;
  /** Opens and closes by its title, and is closed at first. */
  dropDown?: boolean;
  style?: StyleProp<ViewStyle>;
};

const TURN = { duration: 400, easing: Easing.linear };

/** One titled filter. */
export function SelectionBox(props: SelectionBoxProps) {
  // `props` is kept whole, because `FilterInput` needs `type` and its matching props together to
  // tell the kinds apart.
  const { title, dropDown = false, style } = props;
  const [isOpen, setIsOpen] = useState(false);
  // Hooks must run in the same order on every render, so this one stands before the return for
  // boxes that don't open, though they have no arrow. The arrow stands at 90deg when closed and at
  // -90deg when open, half a turn apart.
  const arrow = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isOpen ? '-90deg' : '90deg', TURN) }],
  }));
  if (!dropDown) {
    return (
      <View style={[styles.box, styles.open, style]}>
        <Heading>{title}</Heading>
        <FilterInput {...props} />
      </View>
    );
  }
  // The title row is the button, and the input lies outside it, so that touches on a slider don't
  // close the box.
  return (
    <View style={[styles.box, style]}>
      <Pressable
        aria-expanded={isOpen}
        style={styles.header}
        contentStyle={styles.headerRow}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Heading>{title}</Heading>
        <Animated.View style={arrow}>
          <MobileUiIcon name="arrow_right" style={styles.arrow} />
        </Animated.View>
      </Pressable>
      <CollapsableContainer expanded={isOpen}>
        <View style={styles.content}>
          <FilterInput {...props} />
        </View>
      </CollapsableContainer>
    </View>
  );
}

/**
 * Has a case for each member of `Input` and so no default. The fixed props come after the spread
 * ones, and would win over any of the same name.
 */
function FilterInput(props: SelectionBoxProps) {
  const name = props.title;
  switch (props.type) {
    case 'search':
      // The search bar gets its callbacks within `searchProps`, as this kind has no
      // `onValueChange`.
      return <MobileUiSearchBar {...props.searchProps} permanentBorder />;
    case 'input':
      // "squared" is shown as "m²"; another unit is shown just as it is written.
      return (
        <InputRange
          {...props.inputRangeProps}
          aria-label={name}
          format={props.input === 'squared' ? 'm²' : props.input}
          onValueChange={props.onValueChange}
        />
      );
    case 'slider':
      return <Slider {...props.sliderProps} aria-label={name} onValueChange={props.onValueChange} />;
    case 'slider-energy':
      return <EnergySlider {...props.energySliderProps} onValueChange={props.onValueChange} />;
    case 'type':
      // The wrapper gives the control a function to call even if the parent has passed no
      // `onValueChange`.
      return (
        <AddressTypeSelection
          activeTypes={props.addressTypeProps.addressTypes}
          isOffMarketSelection={props.addressTypeProps.isOffMarket}
          onTypesUpdate={(types) => props.onValueChange?.(types)}
        />
      );
    case 'selection-list':
      return (
        <SelectionList {...props.selectionListProps} aria-label={name} onValueChange={props.onValueChange} />
      );
  }
}

/**
 * The title row of a drop-down is at least as high as a touch target, however small the heading
 * is.
 */
const styles = StyleSheet.create({
  box: { paddingHorizontal: spacings.small, paddingVertical: spacings.mini, backgroundColor: colors.white },
  open: { gap: spacings.mini },
  header: { justifyContent: 'center', minHeight: TOUCH_TARGET },
  headerRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  arrow: { width: iconSizes.mini, height: iconSizes.mini, color: colors.black },
  // Thumbs are wider than their track.
  content: { paddingVertical: spacings.mini },
});
