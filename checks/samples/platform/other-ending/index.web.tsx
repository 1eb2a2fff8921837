/**
 * Needs a twin called `index.tsx`, but there is only `index.ts`.
 */
export const greet = () => 'browser';
