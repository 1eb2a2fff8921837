import { getAppState } from '../app-state';
import { afterSplash } from '../splash';
import type { NetworkState, NetworkStatePlatform } from './types';
import { unknown } from './unknown';

const listeners = new Set<(state: NetworkState) => void>();
let state = unknown;
let timer: ReturnType<typeof setTimeout> | undefined;
let probes = 0;
/** After these events, the last result may be stale. */
const events = ['online', 'offline', 'visibilitychange'];

function change(next: NetworkState) {
  if (next.isConnected === state.isConnected && next.isInternetReachable === state.isInternetReachable)
    return;
  state = next;
  for (const listener of listeners) listener(state);
}

const pingServer = () =>
  fetch('/', { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(5000) }).then(
    () => true,
    () => false,
  );

async function isServerReachable() {
  await afterSplash();
  // One failed request doesn't mean that the network is gone.
  return (await pingServer()) || pingServer();
}

/** A browser only knows whether it is connected to a network, so this also sends a request to the app's own server. */
async function probe() {
  clearTimeout(timer);
  const number = ++probes;
  const isConnected = navigator.onLine;
  const isInternetReachable = isConnected && (await isServerReachable());
  // A newer probe has started meanwhile.
  if (listeners.size === 0 || number !== probes) return;
  change({ isConnected, isInternetReachable });
  // A hidden page stops asking until it is visible again.
  if (getAppState() === 'active') timer = setTimeout(probe, isInternetReachable ? 30_000 : 3000);
}

export const addNetworkListener: NetworkStatePlatform['addNetworkListener'] = (listener) => {
  const isFirst = listeners.size === 0;
  listeners.add(listener);
  listener(state);
  if (isFirst) {
    for (const event of events) globalThis.addEventListener(event, probe);
    void probe();
  }
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    for (const event of events) globalThis.removeEventListener(event, probe);
    clearTimeout(timer);
  };
};
