import { START_LOADING, STOP_LOADING, type LoadingTag } from '@/core/constants';
import { dispatch } from './storeAccess';

/** The active tags in the order in which they started. */
export type LoadingState = readonly LoadingTag[];

export const startLoading = (tag: LoadingTag) => ({ type: START_LOADING, payload: tag }) as const;
export const stopLoading = (tag: LoadingTag) => ({ type: STOP_LOADING, payload: tag }) as const;

const activeCounts = new Map<LoadingTag, number>();

/**
 * The tag is active until the work has settled. If several calls use the same tag, the last one ends it. Use this instead of
 * the two actions above.
 */
export async function whileLoading<Result>(tag: LoadingTag, work: () => Promise<Result>): Promise<Result> {
  const count = activeCounts.get(tag) ?? 0;
  activeCounts.set(tag, count + 1);
  if (count === 0) dispatch(startLoading(tag));
  try {
    return await work();
  } finally {
    const activeCount = (activeCounts.get(tag) ?? 1) - 1;
    activeCounts.set(tag, activeCount);
    if (activeCount === 0) dispatch(stopLoading(tag));
  }
}

/** The reducer doesn't count: one stop ends a tag that was started several times. */
export function loadingReducer(
  state: LoadingState = [],
  action: ReturnType<typeof startLoading | typeof stopLoading>,
): LoadingState {
  switch (action.type) {
    case START_LOADING:
      return [...state, action.payload];
    case STOP_LOADING:
      return state.includes(action.payload) ? state.filter((tag) => tag !== action.payload) : state;
    default:
      return state;
  }
}

interface Root {
  loading: LoadingState;
}
export const getLoadingSelector = (state: Root, tag: LoadingTag) => state.loading.includes(tag);
export const createLoadingSelector = (tag: LoadingTag) => (state: Root) => getLoadingSelector(state, tag);
