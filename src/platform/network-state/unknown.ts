import type { NetworkState } from './types';

export const unknown: NetworkState = { isConnected: null, isInternetReachable: null };
