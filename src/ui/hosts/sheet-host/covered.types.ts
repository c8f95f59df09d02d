import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type CoveredProps = { isCovered: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };
