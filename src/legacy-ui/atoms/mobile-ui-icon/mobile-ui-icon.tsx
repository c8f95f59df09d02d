import type { StyleProp } from 'react-native';
import { Icon, type IconName } from '@/ui-assets/icon/icon';
import type { IconStyle } from '@/ui-assets/icon/icon.types';

type MobileUiIconProps = { name: IconName; style?: StyleProp<IconStyle> };

/** An icon whose size and colours all come from the style. */
export function MobileUiIcon({ name, style }: MobileUiIconProps) {
  return <Icon name={name} size="custom" style={style} />;
}
