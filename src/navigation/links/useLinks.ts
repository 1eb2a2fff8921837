import { getActionFromState, type InitialState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { appNavigationContainerRef } from '../navigationRef';
import { getLinkedState } from './getLinkedState';
import { getLaunchLink, readLaunchLink } from './launchLink';
import { linking } from './linking';

/** A system that doesn't answer must not keep the app shut. Its link opens when it comes. */
const LONGEST_WAIT_MS = 2000;

interface Start {
  initialState?: InitialState;
}
const startWith = (url: string): Start => ({ initialState: url ? getLinkedState(url) : undefined });

function openLink(url: string) {
  if (!url || !appNavigationContainerRef.isReady()) return;
  const action = getActionFromState(getLinkedState(url), linking.config);
  if (action) appNavigationContainerRef.dispatch(action);
}

/**
 * Opens links, at the start and while the app runs. Nothing until it is known where to start. The container could do it
 * itself on a phone, but in a browser it would write every screen and its parameters into the address.
 */
export function useLinks(): Start | undefined {
  const [start, setStart] = useState(() => {
    const url = getLaunchLink();
    return url === undefined ? undefined : startWith(url);
  });

  const open = useEffectEvent((url: string) => {
    if (start) openLink(url);
    else setStart(startWith(url));
  });

  const isKnown = start !== undefined;
  useEffect(() => {
    if (isKnown) return;
    const timer = setTimeout(() => open(''), LONGEST_WAIT_MS);
    void readLaunchLink().then((url) => open(url));
    return () => clearTimeout(timer);
  }, [isKnown]);
  useEffect(() => linking.subscribe((url) => open(url)), []);

  return start;
}
