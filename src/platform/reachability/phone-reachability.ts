import { addEventListener, fetch } from '@react-native-community/netinfo';
import type { Reachability } from './reachability';

export const phoneReachability: Reachability = {
  fetch: () => fetch(),
  onReturn: (listener) => {
    let isLost = false;
    // It tells the present state first, which is no return. Null stands for a state that it does not know yet.
    return addEventListener(({ isInternetReachable }) => {
      if (isInternetReachable && isLost) listener();
      if (isInternetReachable !== null) isLost = !isInternetReachable;
    });
  },
};
