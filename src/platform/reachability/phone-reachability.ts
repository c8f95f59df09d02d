import { fetch } from '@react-native-community/netinfo';
import type { Reachability } from './reachability';

export const phoneReachability: Reachability = { fetch: () => fetch() };
