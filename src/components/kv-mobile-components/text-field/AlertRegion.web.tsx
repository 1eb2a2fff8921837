import type { PropsWithChildren } from 'react';

/** Screen readers in a browser announce new alerts by themselves. */
export const AlertRegion = ({ children }: PropsWithChildren) => children;
