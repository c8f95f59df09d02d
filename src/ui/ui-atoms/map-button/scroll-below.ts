import type { ViewStyle } from 'react-native';

/** For what hovers over a list. On phones, a list gets no finger that begins beside it. */
export const SCROLL_BELOW: { style: ViewStyle; handlers: object } = { style: {}, handlers: {} };
