import { Switch as PlatformSwitch } from 'react-native';

type SwitchProps = {
  'aria-label': string;
  value?: boolean;
  onValueChange?: (value: boolean) => void;
};

export function Switch({ 'aria-label': label, value, onValueChange }: SwitchProps) {
  return <PlatformSwitch aria-label={label} value={value} onValueChange={onValueChange} />;
}

export default Switch;
