import { Switch as PlatformSwitch } from 'react-native';
import { SWITCH_LOOK } from './switch-look';

type SwitchProps = {
  'aria-label': string;
  value?: boolean;
  disabled?: boolean;
  onValueChange?: (value: boolean) => void;
};

export function Switch({ 'aria-label': label, value, disabled, onValueChange }: SwitchProps) {
  return (
    <PlatformSwitch
      {...SWITCH_LOOK}
      // Phones' own switches take a name under this one only.
      accessibilityLabel={label}
      value={value}
      disabled={disabled}
      onValueChange={onValueChange}
    />
  );
}

export default Switch;
