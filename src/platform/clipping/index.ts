/**
 * Hides what sticks out, such as the end of something that is still growing. With `hidden`, a phone would let a text inside
 * be no higher than the frame: nobody could measure how long it is.
 */
export const clipping = { overflow: 'scroll' } as const;
