import { getAppState } from '../app-state';
import { afterSplash } from '../splash';
import type { NetworkState, NetworkStatePlatform } from './types';
import { unknown } from './unknown';

const listeners = new Set<(state: NetworkState) => void>();
let state = unknown;
let timer: ReturnType<typeof setTimeout> | undefined;
let probes = 0;
/** What makes the last answer worth little. */
const events = ['online', 'offline', 'visibilitychange'];

function change(next: NetworkState) {
  if (next.isConnected === state.isConnected && next.isInternetReachable === state.isInternetReachable)
    return;
  state = next;
  for (const listener of listeners) listener(state);
}

const isAnswered = () =>
  fetch('/', { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(5000) }).then(
    () => true,
    () => false,
  );

async function isServerReachable() {
  await afterSplash();
  // A single lost answer is no lost network.
  return (await isAnswered()) || isAnswered();
}

/** A browser only knows whether it has a network, so the server that the app came from is asked for a sign of life. */
async function probe() {
  clearTimeout(timer);
  const number = ++probes;
  const isConnected = navigator.onLine;
  const isInternetReachable = isConnected && (await isServerReachable());
  // A network that has gone or come meanwhile has started another one.
  if (listeners.size === 0 || number !== probes) return;
  change({ isConnected, isInternetReachable });
  // Nobody looks at a hidden page. It asks again once it is seen.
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
