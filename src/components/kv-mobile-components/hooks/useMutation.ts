import { useReducer } from 'react';
import { mergeState } from './mergeState';
import { useOneAtATime } from './useOneAtATime';

interface MutationOptions<Arguments extends unknown[], Result> {
  onSuccess?: (result: Result, args: Arguments) => unknown;
  onError?: (failure: unknown) => void;
}

interface MutationState<Result> {
  data?: Result;
  /** Undefined until the action has ended. */
  isSuccess?: boolean;
  isLoading: boolean;
  error: unknown;
}

const idle = { data: undefined, isSuccess: undefined, isLoading: false, error: null };

/** Runs an action and keeps its state. Calls are ignored while the action runs. `mutate` never rejects. */
export function useMutation<Arguments extends unknown[], Result>(
  action: (...args: Arguments) => Promise<Result>,
  { onSuccess, onError }: MutationOptions<Arguments, Result> = {},
) {
  const [state, change] = useReducer(mergeState<MutationState<Result>>, idle);
  const [runOne] = useOneAtATime();

  const mutate = (...args: Arguments) =>
    runOne(async () => {
      change({ isLoading: true, error: null, isSuccess: undefined });
      try {
        const data = await action(...args);
        change({ data, isSuccess: true });
        // Not awaited, so that a slow callback doesn't keep the state on "loading".
        void onSuccess?.(data, args);
      } catch (error) {
        change({ error, isSuccess: false });
        onError?.(error);
      } finally {
        change({ isLoading: false });
      }
    });

  return { mutate, reset: () => change(idle), ...state };
}
