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
  // `getState` returns the same object until something opens. `getRootState` returns a new one each time.
  const lastState = appNavigationContainerRef.getState();
  appNavigationContainerRef.dispatch(action);
  // The checkout may block the navigation, to keep what the customer has typed. Then the sheets stay open too.
  if (appNavigationContainerRef.getState() !== lastState) closeLayers();
}

/**
 * Opens links, at the start and while the app runs. Undefined until the first screen is known. The container's own `linking`
 * isn't used, because in a browser it would write all screens and parameters into the URL.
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
    // The app must also open if the system doesn't answer.
    const timer = setTimeout(() => open(''), initialUrlTimeout);
    void readLaunchLink().then((url) => open(url));
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => linking.subscribe((url) => open(url)), []);

  return start;
}
