import { compare, validate } from 'compare-versions';
import { getAppVersion } from '@/core/environment/appVersion';
import type { NetworkState } from '@/platform/network-state/types';

export interface Gate {
  /** Stays "online": a later loss of the network doesn't replace the shop. */
  verdict: 'undecided' | 'offline' | 'online';
  shown: 'shop' | 'connectionError' | 'maintenance' | 'update';
}

export interface GateInputs extends NetworkState {
  isMaintenanceBreak: boolean;
  minVersion: string;
  /** The back end has answered since the start. A store's Wi-Fi may allow that before the customer has signed in to it. */
  hasAnswered: boolean;
}

/** False if `minVersion` isn't a valid version. */
const isOutdated = (minVersion: string) =>
  [getAppVersion(), minVersion].every(validate) && compare(getAppVersion(), minVersion, '<');

function decideVerdict({ verdict }: Gate, inputs: GateInputs): Gate['verdict'] {
  const { isConnected, isInternetReachable, hasAnswered } = inputs;
  // The state is uncertain while the two values are unknown or differ.
  if (verdict !== 'undecided' || isConnected === null || isConnected !== isInternetReachable) return verdict;
  if (isConnected) return 'online';
  // After an answer the customer may already be shopping, so the shop stays.
  return hasAnswered ? verdict : 'offline';
}

function decideShown(shown: Gate['shown'], verdict: Gate['verdict'], inputs: GateInputs): Gate['shown'] {
  if (verdict === 'offline') return 'connectionError';
  if (verdict === 'undecided') return inputs.hasAnswered ? 'shop' : shown;
  if (inputs.isMaintenanceBreak) return 'maintenance';
  if (!inputs.isConnected) return shown;
  return isOutdated(inputs.minVersion) ? 'update' : 'shop';
}

/** Returns the same object if nothing has changed. */
export function decideGate(gate: Gate, inputs: GateInputs): Gate {
  const verdict = decideVerdict(gate, inputs);
  const shown = decideShown(gate.shown, verdict, inputs);
  return verdict === gate.verdict && shown === gate.shown ? gate : { verdict, shown };
}
