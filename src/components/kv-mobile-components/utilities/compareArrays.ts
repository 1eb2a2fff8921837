/** Whether two lists hold the same values, in whatever order and however often. */
export function compareArrays<Value>(one: readonly Value[], other: readonly Value[]): boolean {
  const [values, others] = [new Set(one), new Set(other)];
  return values.size === others.size && [...values].every((value) => others.has(value));
}
