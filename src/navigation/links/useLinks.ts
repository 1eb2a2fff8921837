import { getActionFromState, type InitialState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { appNavigationContainerRef } from '../navigationRef';
import { getLinkedState } from './getLinkedState';
import { linking } from './linking';

/** A system that doesn't answer must not keep the app shut. */
const LONGEST_WAIT_MS = 2000;

function openLink(url: string) {
  if (!url || !appNavigationContainerRef.isReady()) return;
  const action = getActionFromState(getLinkedState(url), linking.config);
  if (action) appNavigationContainerRef.dispatch(action);
}

/**
 * Opens links, at the start and while the app runs. The container could do so itself on a phone, but in a browser it
 * would write every screen and its parameters into the address.
 */
export function useLinks(): { isResolved: boolean; initialState?: InitialState } {
  const [start, setStart] = useState<{ initialState?: InitialState }>();

  const open = useEffectEvent((url: string) => {
    if (start) openLink(url);
    else setStart({ initialState: url ? getLinkedState(url) : undefined });
  });

  useEffect(() => {
    const timer = setTimeout(() => open(''), LONGEST_WAIT_MS);
    void linking
      .getInitialURL()
      .catch(() => '')
      .then((url) => open(url))
      .finally(() => clearTimeout(timer));
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => linking.subscribe((url) => open(url)), []);

  return { isResolved: !!start, initialState: start?.initialState };
}
