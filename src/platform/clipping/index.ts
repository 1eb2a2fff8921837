/**
 * Hides overflowing content, such as the end of a panel that is still expanding. With `hidden`, a phone would
 * limit a text to the height of the frame, so its full height couldn't be measured.
 */
export const clipping = { overflow: 'scroll' } as const;
