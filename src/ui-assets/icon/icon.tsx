import type { StyleProp } from 'react-native';
import type { IconDrawing, IconStyle } from './icon.types';
import * as iconSet from './icon-set';

export type IconName = keyof typeof iconSet;
export type IconSize = keyof typeof SIZES;

export type IconProps = {
  name: IconName;
  size?: IconSize;
  /** Colour, and width and height for the size "custom". */
  style?: StyleProp<IconStyle>;
};

const SIZES = {
  xs: { width: 8, height: 8 },
  sm: { width: 16, height: 16 },
  md: { width: 24, height: 24 },
  lg: { width: 32, height: 32 },
  custom: undefined,
};

// Browsers draw a plain picture below whatever is placed absolutely, even below what comes before it.
const IN_ORDER = { position: 'relative' } as const;

const DRAWINGS: Partial<Record<string, IconDrawing>> = iconSet;

export function Icon({ name, size = 'md', style }: IconProps) {
  const Drawing = DRAWINGS[name];
  // The compiler knows every name, but not those that come out of stored or received data.
  if (!Drawing) throw new Error(`Unrecognized icon ${name}`);
  return <Drawing style={[IN_ORDER, SIZES[size], style]} />;
}
