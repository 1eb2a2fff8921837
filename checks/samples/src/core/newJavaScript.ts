/**
 * Breaks `no-restricted-properties` by calling `toSorted`, a recent array method.
 */
export const sort = (names: string[]) => names.toSorted();
