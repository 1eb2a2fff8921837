import type { Vehicle } from '../world/types';

export const unique = <Item>(items: Item[]) => [...new Set(items)];

export const newestFirst = (vehicles: readonly Vehicle[]) =>
  unique(vehicles.map(({ year }) => year)).sort((one, other) => other - one);

/** Sorts numbers in names by their value. */
export const byName = new Intl.Collator('en', { numeric: true }).compare;
