import type { ViewStyle } from 'react-native';

/** What people can neither see nor reach though it stays as it is. It would show through a map that is still loading. */
export const OUT_OF_SIGHT: ViewStyle = { opacity: 0 };

/** The same for what still takes its room. */
export const INVISIBLE: ViewStyle = { opacity: 0 };
