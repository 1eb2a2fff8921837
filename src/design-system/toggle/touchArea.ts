/** The system's switch on a phone is large enough. */
export const touchArea = {};
