import { compare, validate } from 'compare-versions';
import { getAppVersion } from '@/core/environment/appVersion';
import type { NetworkState } from '@/platform/network-state/types';

export interface Gate {
  /** Once online it stays so: a later loss of the network closes nothing. */
  verdict: 'undecided' | 'offline' | 'online';
  shown: 'shop' | 'connectionError' | 'maintenance' | 'update';
}

export interface GateInputs extends NetworkState {
  isMaintenanceBreak: boolean;
  minVersion: string;
  /** The shop has answered since the start: the Wi-Fi of a store may let it through before anybody has signed in there. */
  hasAnswered: boolean;
}

/** A limit that isn't a version shuts nobody out. */
const isOutdated = (minVersion: string) =>
  [getAppVersion(), minVersion].every(validate) && compare(getAppVersion(), minVersion, '<');

function decideVerdict({ verdict }: Gate, inputs: GateInputs): Gate['verdict'] {
  const { isConnected, isInternetReachable, hasAnswered } = inputs;
  // As long as the two disagree, or one isn't known yet, nothing is certain.
  if (verdict !== 'undecided' || isConnected === null || isConnected !== isInternetReachable) return verdict;
  if (isConnected) return 'online';
  // Whoever is shopping by now doesn't lose their place.
  return hasAnswered ? verdict : 'offline';
}

function decideShown(shown: Gate['shown'], verdict: Gate['verdict'], inputs: GateInputs): Gate['shown'] {
  if (verdict === 'offline') return 'connectionError';
  if (verdict === 'undecided') return inputs.hasAnswered ? 'shop' : shown;
  if (inputs.isMaintenanceBreak) return 'maintenance';
  if (!inputs.isConnected) return shown;
  return isOutdated(inputs.minVersion) ? 'update' : 'shop';
}

/** What fills the window. Answers the same record while nothing changes. */
export function decideGate(gate: Gate, inputs: GateInputs): Gate {
  const verdict = decideVerdict(gate, inputs);
  const shown = decideShown(gate.shown, verdict, inputs);
  return verdict === gate.verdict && shown === gate.shown ? gate : { verdict, shown };
}
