/** A phone's switch is the system's own, and stays as it is. */
export const touchArea = {};
