import { StyleSheet, Switch, View } from 'react-native';
import { device } from '@/platform/device/device';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { colors } from '../../tokens/colors';

export type MobileUiSwitchProps = {
  'aria-label': string;
  active: boolean;
  disabled?: boolean;
  onValueChange?: (active: boolean) => void;
};

// Browsers take the colour of the thumb from here while the switch is on.
const BROWSER_LOOK = { activeThumbColor: colors.brightGreen };

/** Shows `active` until the caller changes it. */
export function MobileUiSwitch({
  'aria-label': label,
  active,
  disabled,
  onValueChange,
}: MobileUiSwitchProps) {
  return (
    <View style={[styles.frame, !active && styles.off]}>
      <Switch
        {...BROWSER_LOOK}
        // Phones' own switches take a name under this one only.
        accessibilityLabel={label}
        value={active}
        disabled={disabled}
        thumbColor={active ? colors.brightGreen : colors.lightGray}
        trackColor={{ true: colors.lightGreen, false: colors.lightGray }}
        onValueChange={() => onValueChange?.(!active)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: CORNERS.round,
    transform: [{ scale: device.os === 'ios' ? 0.9 : 1.3 }],
  },
  // Its own greys are too pale to be seen on the grounds where it stands.
  off: { borderColor: COLORS.border.secondary },
});
