import { useEffect, useEffectEvent, useState } from 'react';
import { setAnalyticsError } from '@/analytics/reporting/screenState';
import { useAppDispatch } from '@/core/store/hooks';
import { wait } from '@/core/wait';
import { getStates, readStates, type StateOption } from './getStates';

const FAILURE = 'There was a problem retrieving the list of states. Please try again later';

const PAUSE_MS = 2000;

/** All forms of the app share the list; it doesn't change. */
let known: StateOption[] | undefined;

/**
 * The states to choose from, asked for when a form is opened: undefined while they are on their way, and none when they
 * can't be had. An open form complains once and goes on asking: what was typed into it meanwhile must not be lost.
 */
export function useStates(isOpen: boolean, complain: (text: string) => void): StateOption[] | undefined {
  const dispatch = useAppDispatch();
  const [states, setStates] = useState(known);
  const fail = useEffectEvent(() => {
    setStates([]);
    setAnalyticsError(FAILURE);
    complain(FAILURE);
  });

  useEffect(() => {
    if (!isOpen) return undefined;
    let isHere = true;
    void (async () => {
      known ??= (await dispatch(getStates())) ?? undefined;
      if (isHere && !known) fail();
      while (isHere && !known) {
        await wait(PAUSE_MS);
        if (isHere) known ??= (await readStates()) ?? undefined;
      }
      if (isHere) setStates(known);
    })();
    return () => {
      isHere = false;
    };
  }, [dispatch, isOpen]);
  return states;
}
