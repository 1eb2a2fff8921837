import { useState } from 'react';
import { getMinAndroidVersionNumber, hasGlobalConfig } from '@/core/configuration/globalConfig';
import { getGlobalConfig } from '@/core/configuration/refreshGlobalConfig';
import { getProfileDetails } from '@/core/session/accountThunks';
import { maintenanceBreakSelector } from '@/core/store/appSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { wait } from '@/core/wait';
import { fetchVehiclesThunk } from '@/features/garage/state/vehicleThunks';
import type { NetworkState } from '@/platform/network-state/types';
import { decideGate, type Gate } from './decideGate';

/** After this time the network is checked again, even if the back end has not answered. */
const RETRY_TIMEOUT_MS = 10_000;

export function useGate(network: NetworkState) {
  const dispatch = useAppDispatch();
  const isMaintenanceBreak = useAppSelector(maintenanceBreakSelector);
  const minVersion = useAppSelector(getMinAndroidVersionNumber);
  const hasAnswered = useAppSelector(hasGlobalConfig);
  const [gate, setGate] = useState<Gate>({ verdict: 'undecided', shown: 'shop' });

  const decided = decideGate(gate, { ...network, isMaintenanceBreak, minVersion, hasAnswered });
  if (decided !== gate) setGate(decided);

  const retry = async () => {
    void dispatch(getGlobalConfig());
    await Promise.race([dispatch(getProfileDetails()), wait(RETRY_TIMEOUT_MS)]);
    void dispatch(fetchVehiclesThunk());
    setGate((current) => (current.verdict === 'offline' ? { ...current, verdict: 'undecided' } : current));
  };

  return { ...decided, retry };
}
