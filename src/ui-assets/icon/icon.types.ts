import type { ComponentType } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

export type IconStyle = Omit<ViewStyle, 'width' | 'height'> & {
  width?: number;
  height?: number;
  color?: ColorValue;
  fill?: ColorValue;
};

export type IconDrawingProps = { style?: StyleProp<IconStyle> };
export type IconDrawing = ComponentType<IconDrawingProps>;
