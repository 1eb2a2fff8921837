import { useEffect, useState } from 'react';
import type { NetworkState, NetworkStatePlatform } from './types';

export const unknown: NetworkState = { isConnected: null, isInternetReachable: null };

export const makeNetworkHook = (addNetworkListener: NetworkStatePlatform['addNetworkListener']) =>
  function useNetworkState() {
    const [state, setState] = useState(unknown);
    useEffect(() => addNetworkListener(setState), []);
    return state;
  };
