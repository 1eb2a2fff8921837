/** Hides what sticks out, such as the end of something that is still growing. */
export const clipping = { overflow: 'hidden' } as const;
