type Changes<State> = Partial<State> | ((state: State) => Partial<State>);

/** A reducer for states that are changed field by field. What is no change draws nothing anew. */
export function mergeState<State extends object>(state: State, changes: Changes<State>): State {
  const next = { ...state, ...(typeof changes === 'function' ? changes(state) : changes) };
  const names = Object.keys(next) as (keyof State)[];
  return names.some((name) => next[name] !== state[name]) ? next : state;
}
