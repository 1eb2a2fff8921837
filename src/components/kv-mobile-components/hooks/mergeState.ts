type Changes<State> = Partial<State> | ((state: State) => Partial<State>);

/**
 * A reducer that merges changed fields. Returns the same object if nothing changes, so that nothing renders again.
 */
export function mergeState<State extends object>(state: State, changes: Changes<State>): State {
  const next = { ...state, ...(typeof changes === 'function' ? changes(state) : changes) };
  const names = Object.keys(next) as (keyof State)[];
  return names.some((name) => next[name] !== state[name]) ? next : state;
}
