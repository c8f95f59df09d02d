import type { ViewStyle } from 'react-native';

/** What people can neither see nor reach though it stays as it is. On phones, whatever covers it is enough. */
export const OUT_OF_SIGHT: ViewStyle = {};
