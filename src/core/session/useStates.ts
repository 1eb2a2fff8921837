import { useEffect, useEffectEvent, useState } from 'react';
import { setAnalyticsError } from '@/analytics/reporting/screenState';
import { useAppDispatch } from '@/core/store/hooks';
import { wait } from '@/core/wait';
import { getStates, readStates, type StateOption } from './getStates';

const FAILURE = 'There was a problem retrieving the list of states. Please try again later';

const RETRY_DELAY_MS = 2000;

/** Shared by all forms, as the list doesn't change. */
let cachedStates: StateOption[] | undefined;

/**
 * The options of a state field, loaded when the form opens: undefined while loading, empty after a failure. An open form
 * reports one failure and keeps trying, so that the customer needn't close it and lose the input.
 */
export function useStates(isOpen: boolean, onError: (text: string) => void): StateOption[] | undefined {
  const dispatch = useAppDispatch();
  const [states, setStates] = useState(cachedStates);
  const fail = useEffectEvent(() => {
    setStates([]);
    setAnalyticsError(FAILURE);
    onError(FAILURE);
  });

  useEffect(() => {
    if (!isOpen) return undefined;
    let isActive = true;
    void (async () => {
      cachedStates ??= (await dispatch(getStates())) ?? undefined;
      if (isActive && !cachedStates) fail();
      while (isActive && !cachedStates) {
        await wait(RETRY_DELAY_MS);
        if (isActive) cachedStates ??= (await readStates()) ?? undefined;
      }
      if (isActive) setStates(cachedStates);
    })();
    return () => {
      isActive = false;
    };
  }, [dispatch, isOpen]);
  return states;
}
