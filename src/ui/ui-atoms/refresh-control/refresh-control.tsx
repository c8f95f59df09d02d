import { RefreshControl as PlatformRefreshControl } from 'react-native';

/** For lists that ask for what is new when they are pulled down. */
export const RefreshControl = PlatformRefreshControl;
