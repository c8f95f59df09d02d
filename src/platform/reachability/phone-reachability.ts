import { addEventListener, configure, fetch, type NetInfoState } from '@react-native-community/netinfo';
import { Platform } from 'react-native';
import type { Reachability } from './reachability';

// An iPhone knows only whether it is connected. To tell more, the package would ask a stranger's server every minute, for
// as long as the app runs.
configure({ reachabilityShouldRun: () => false });

export const phoneReachability: Reachability = {
  fetch: async () => ({ isInternetReachable: isReachable(await fetch()) }),
  onReturn: (listener) => {
    let isLost = false;
    // It tells the present state first, which is no return. Null stands for a state that it does not know yet.
    return addEventListener((state) => {
      const isThere = isReachable(state);
      if (isThere && isLost) listener();
      if (isThere !== null) isLost = !isThere;
    });
  },
};

function isReachable({ isConnected, isInternetReachable }: NetInfoState) {
  return Platform.OS === 'ios' ? isConnected : isInternetReachable;
}
