import { Switch } from 'react-native';
import { device } from '@/platform/device/device';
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
    <Switch
      {...BROWSER_LOOK}
      aria-label={label}
      value={active}
      disabled={disabled}
      thumbColor={active ? colors.brightGreen : colors.lightGray}
      trackColor={{ true: colors.lightGreen, false: colors.lightGray }}
      style={{ transform: [{ scale: device.os === 'ios' ? 0.9 : 1.3 }] }}
      onValueChange={() => onValueChange?.(!active)}
    />
  );
}
