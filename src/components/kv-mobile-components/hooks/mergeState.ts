type Changes<State> = Partial<State> | ((state: State) => Partial<State>);

/** A reducer for states that are changed field by field. */
export const mergeState = <State extends object>(state: State, changes: Changes<State>): State => ({
  ...state,
  ...(typeof changes === 'function' ? changes(state) : changes),
});
