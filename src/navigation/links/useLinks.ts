import { getActionFromState, type InitialState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { closeLayers } from '@/components/kv-mobile-components/elements/layers';
import { initialUrlTimeout } from '@/platform/links';
import { appNavigationContainerRef } from '../navigationRef';
import { getLinkedState } from './getLinkedState';
import { getLaunchLink, readLaunchLink } from './launchLink';
import { linking } from './linking';

interface Start {
  initialState?: InitialState;
}
const startWith = (url: string): Start => ({ initialState: url ? getLinkedState(url) : undefined });

function openLink(url: string) {
  if (!url || !appNavigationContainerRef.isReady()) return;
  const action = getActionFromState(getLinkedState(url), linking.config);
  if (!action) return;
  // Unlike the root state, which is put together anew at each call, it stays the same until something opens.
  const lastState = appNavigationContainerRef.getState();
  appNavigationContainerRef.dispatch(action);
  // The checkout may hold the customer back, with whatever they were typing.
  if (appNavigationContainerRef.getState() !== lastState) closeLayers();
}

/**
 * Opens links, at the start and while the app runs. Nothing until it is known where to start. The container could do it
 * itself on a phone, but in a browser it would write every screen and its parameters into the address.
 */
export function useLinks(): Start | undefined {
  const [start, setStart] = useState(() => {
    const url = getLaunchLink();
    return url === undefined && initialUrlTimeout ? undefined : startWith(url ?? '');
  });

  const open = useEffectEvent((url: string) => {
    if (start) openLink(url);
    else setStart(startWith(url));
  });

  useEffect(() => {
    if (getLaunchLink() !== undefined) return;
    // A system that doesn't answer must not keep the app shut.
    const timer = setTimeout(() => open(''), initialUrlTimeout);
    void readLaunchLink().then((url) => open(url));
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => linking.subscribe((url) => open(url)), []);

  return start;
}
