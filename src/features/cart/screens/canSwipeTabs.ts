/** The system knows a swipe over a line from one over the tabs. */
export const canSwipeTabs = true;
