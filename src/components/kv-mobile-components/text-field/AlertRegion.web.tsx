import type { PropsWithChildren } from 'react';

/** A browser speaks every new alert by itself. */
export const AlertRegion = ({ children }: PropsWithChildren) => children;
