/** What was changed in a form since it was opened, on top of what another phone may have saved meanwhile. */
export function keepEdits<Values extends object>(opened: Values, newest: Values, values: Values): Values {
  const before = new Map<string, unknown>(Object.entries(opened));
  const edits = Object.entries(values).filter(([name, value]) => value !== before.get(name));
  return { ...newest, ...Object.fromEntries(edits) };
}
