import type { ViewStyle } from 'react-native';

/** Keeps size and place, without which a long list takes its rows for empty, draws every one and begins anew. */
export const OUT_OF_SIGHT = { contentVisibility: 'hidden' } as ViewStyle;

/** The same for what still takes its room. */
export const INVISIBLE = { visibility: 'hidden' } as ViewStyle;
