/*
 * Draws a tile that can be ticked and reports its kind of home when pressed. The ticked state
 * comes from useHeld, which is given `selected`, and it drives the fill, the colour and weight of
 * the text and aria-checked. A press turns that state over first and calls onPress after, so the
 * look doesn't wait for the caller.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import type { AddressType } from '@/api-client/enums';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { colors } from '../../tokens/colors';
import { rounded } from '../../tokens/sizes';
import { useHeld } from '../../tokens/use-held';
import { MobileUiText } from '../mobile-ui-text/mobile-ui-text';

export type PropertyTypeButtonProps = {
  text: string;
  apiType: AddressType;
  color: string;
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Gets the kind but not the new state, so the caller has to know for itself whether the kind was
   * chosen before.
   */
  onPress?: (apiType: AddressType) => void;
};

/**
 * In milliseconds.
 */
const FILL = { duration: 250 };

/** Chooses one kind of home. It answers a press at once, before its caller does. */
export function PropertyTypeButton({
  text,
  apiType,
  color,
  selected = false,
  style,
  onPress,
}: PropertyTypeButtonProps) {
  const [isSelected, setIsSelected] = useHeld(selected);
  // The fill fades between white and the tile's colour, while the border keeps that colour in both
  // states. A press in the middle of a fade starts the next one from the colour reached so far.
  const fill = useAnimatedStyle(() => ({
    backgroundColor: withTiming(isSelected ? color : colors.white, FILL),
  }));
  return (
    <PressArea
      role="checkbox"
      aria-checked={isSelected}
      reach={2}
      style={[styles.tile, style]}
      onPress={() => {
        setIsSelected(!isSelected);
        onPress?.(apiType);
      }}
    >
      <Animated.View style={[styles.box, { borderColor: color }, fill]}>
        <MobileUiText
          type="small"
          bold={isSelected}
          color={isSelected ? colors.white : colors.blackText}
          numberOfLines={1}
        >
          {text}
        </MobileUiText>
      </Animated.View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  tile: { height: 40 },
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderRadius: rounded.base,
  },
});
