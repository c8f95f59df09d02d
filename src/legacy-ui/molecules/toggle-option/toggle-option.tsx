/*
 * Puts a title and a switch at opposite ends of a row. It keeps no state: `active` comes from the
 * caller, who must store what `onValueChange` reports for the new value to be passed back. The
 * title also names the switch for screen readers.
 */
import { type ColorValue, StyleSheet, View } from 'react-native';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { MobileUiSwitch } from '../../atoms/mobile-ui-switch/mobile-ui-switch';
import { MobileUiText, type MobileUiTextProps } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { spacings } from '../../tokens/sizes';

export type ToggleOptionProps = {
  title: string;
  active: boolean;
  size?: MobileUiTextProps['type'];
  textColor?: ColorValue;
  onValueChange?: (active: boolean) => void;
};

export function ToggleOption({ title, active, size = 'big', textColor, onValueChange }: ToggleOptionProps) {
  return (
    <View style={styles.row}>
      <MobileUiText type={size} color={textColor} textStyle={styles.title}>
        {title}
      </MobileUiText>
      <MobileUiSwitch aria-label={title} active={active} onValueChange={onValueChange} />
    </View>
  );
}

/**
 * The title may shrink, so that a long one gives way instead of pushing the switch out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacings.mini,
    minHeight: TOUCH_TARGET,
    marginTop: spacings.mini,
    // The switch is drawn larger than its box.
    paddingRight: spacings.macro,
  },
  title: { flexShrink: 1 },
});
