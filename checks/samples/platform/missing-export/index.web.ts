/**
 * Lacks `leave`, so comparing the two lists of exports fails.
 */
export const greet = () => 'browser';
