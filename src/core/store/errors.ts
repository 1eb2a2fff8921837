import type { Dispatch } from 'redux';

/** A message that the screen with this id shows until it tries again. */
export interface ScreenError {
  id: string;
  message: string;
}

export type ErrorsState = readonly ScreenError[];

export const ADD_ERROR = 'trelapp/errors/ADD_ERROR';
export const REMOVE_ERRORS = 'trelapp/errors/REMOVE_ERRORS';
/** Used only inside the review form, never in the store. */
export const TERMS_CONDITIONS_ERROR = 'trelapp/errors/TERMS_CONDITIONS_ERRORS';

export const addError = (error: ScreenError) => ({ type: ADD_ERROR, payload: error }) as const;
export const removeErrors = (ids: readonly string[]) => ({ type: REMOVE_ERRORS, payload: ids }) as const;

type ErrorsAction = ReturnType<typeof addError | typeof removeErrors>;

export const clearScreenFromErrors = (ids: readonly string[]) => (dispatch: Dispatch<ErrorsAction>) => {
  dispatch(removeErrors(ids));
};

export function errorsReducer(state: ErrorsState = [], action: ErrorsAction): ErrorsState {
  switch (action.type) {
    case ADD_ERROR:
      return [...state.filter(({ id }) => id !== action.payload.id), action.payload];
    case REMOVE_ERRORS:
      // Returning the same list prevents renders when there is nothing to remove.
      return state.some(({ id }) => action.payload.includes(id))
        ? state.filter(({ id }) => !action.payload.includes(id))
        : state;
    default:
      return state;
  }
}
