import { createContext } from 'react';

/** Asks once more for the prices of the list around. */
export const RetryDetailsContext = createContext<() => void>(() => {});
