import { type ColorValue, Switch as PlatformSwitch } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { SWITCH_LOOK } from './switch-look';

type SwitchProps = {
  'aria-label': string;
  value?: boolean;
  disabled?: boolean;
  /** In place of the platform's own colours. */
  trackColor?: { true: ColorValue; false: ColorValue };
  onValueChange?: (value: boolean) => void;
};

export function Switch({ 'aria-label': label, value, disabled, trackColor, onValueChange }: SwitchProps) {
  return (
    <PlatformSwitch
      {...SWITCH_LOOK}
      {...(trackColor && { trackColor, ios_backgroundColor: trackColor.false, thumbColor: COLORS.white })}
      // Phones' own switches take a name under this one only.
      accessibilityLabel={label}
      value={value}
      disabled={disabled}
      onValueChange={onValueChange}
    />
  );
}

export default Switch;
