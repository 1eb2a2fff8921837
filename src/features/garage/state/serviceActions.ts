/**
 * Lists the actions that a service can have, each with the label shown and the value stored. The
 * filter of the service history reuses the same entries, so an action added to `actionFilters`
 * appears there too.
 */
export interface ActionFilter {
  label: string;
  /** The value that the back end uses. */
  value: string;
}

export const actionFilters: ActionFilter[] = [
  { label: 'Inspect', value: 'inspect' },
  { label: 'Replace', value: 'replace' },
  { label: 'Change', value: 'change' },
  { label: 'Tighten', value: 'tighten' },
  { label: 'Rotate', value: 'rotate' },
  { label: 'Clean', value: 'clean' },
  { label: 'Lubricate', value: 'lubricate' },
  { label: 'Check', value: 'check' },
  { label: 'Other', value: 'other' },
];

export const serviceHistoryActionFilters: ActionFilter[] = [
  { label: 'All Services', value: '' },
  ...actionFilters,
];

/**
 * The match is exact: "Rotate" gives "rotate", but "rotate" gives undefined.
 */
export const findActionValueByLabel = (label: string) =>
  actionFilters.find((filter) => filter.label === label)?.value;
