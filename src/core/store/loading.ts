import { START_LOADING, STOP_LOADING, type LoadingTag } from '@/core/constants';
import { dispatch } from './storeAccess';

/** The busy states that are active now, in the order in which they began. */
export type LoadingState = readonly LoadingTag[];

export const startLoading = (tag: LoadingTag) => ({ type: START_LOADING, payload: tag }) as const;
export const stopLoading = (tag: LoadingTag) => ({ type: STOP_LOADING, payload: tag }) as const;

/** How many pieces of work hold each tag. */
const holders = new Map<LoadingTag, number>();

/**
 * Shows the tag as busy until the work has settled, however it ends. When several pieces of work hold one tag, the last
 * ends it. Features use this, and neither of the actions above.
 */
export async function whileLoading<Result>(tag: LoadingTag, work: () => Promise<Result>): Promise<Result> {
  const count = holders.get(tag) ?? 0;
  holders.set(tag, count + 1);
  if (count === 0) dispatch(startLoading(tag));
  try {
    return await work();
  } finally {
    const left = (holders.get(tag) ?? 1) - 1;
    holders.set(tag, left);
    if (left === 0) dispatch(stopLoading(tag));
  }
}

/** No counter: one stop ends a tag, however often it was started. */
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
