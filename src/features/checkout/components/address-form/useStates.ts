import { useEffect, useEffectEvent, useState } from 'react';
import { setAnalyticsError } from '@/analytics';
import { getStates, type StateOption } from '@/core/session/accountThunks';
import { dispatch } from '@/core/store/storeAccess';
import { showAlert } from '@/platform/alert';

const FAILURE = 'There was a problem retrieving the list of states. Please try again later';

/** All forms of the app share the list; it doesn't change. */
let known: StateOption[] | undefined;

/** The states to choose from, asked for when a form is opened. Only an open form complains. */
export function useStates(isOpen: boolean, onFailure: () => void): StateOption[] {
  const [states, setStates] = useState(known ?? []);
  const complain = useEffectEvent(() => {
    setAnalyticsError(FAILURE);
    showAlert('Kestrova', FAILURE, [{ text: 'OK', onPress: onFailure }]);
  });

  const isNeeded = isOpen && states.length === 0;
  useEffect(() => {
    if (!isNeeded) return;
    let isHere = true;
    void (async () => {
      known ??= (await dispatch(getStates())) ?? undefined;
      if (!isHere) return;
      if (known) setStates(known);
      else complain();
    })();
    return () => {
      isHere = false;
    };
  }, [isNeeded]);
  return states;
}
