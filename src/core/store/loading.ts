import { START_LOADING, STOP_LOADING, type LoadingTag } from '@/core/constants';

/** The busy states that are active now, in the order in which they began. */
export type LoadingState = readonly LoadingTag[];

export const startLoading = (tag: LoadingTag) => ({ type: START_LOADING, payload: tag }) as const;
export const stopLoading = (tag: LoadingTag) => ({ type: STOP_LOADING, payload: tag }) as const;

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
