/** The only slice that is stored for the next start of the app. */
export interface DummyState {
  isDummy: boolean;
}

export const initialState: DummyState = { isDummy: true };

export const SET_IS_DUMMY = 'trelapp/app/DUMMY';

interface SetIsDummy {
  type: typeof SET_IS_DUMMY;
  payload: boolean;
}

export const dummyReducer = (state = initialState, action: SetIsDummy): DummyState =>
  action.type === SET_IS_DUMMY ? { ...state, isDummy: action.payload } : state;
